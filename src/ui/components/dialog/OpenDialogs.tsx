import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { Icon480 } from '~/ui/components/icons/Icon480';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { MountTransitionController } from '~/ui/components/transitions/MountTransitionController';
import { DialogActionSheetView } from './DialogActionSheetView';
import { DialogActions } from './DialogActions';
import { DialogAlertView } from './DialogAlertView';
import { DialogModalView } from './DialogModalView';
import {
  type ActionSheetPayload,
  type DialogEntry,
  type DialogId,
  DialogType,
  type ModalPayload,
} from './DialogOptions';
import { dialogSelector } from './dialogReducer';

/** Nobody can answer a dialog, or hears of it, while another one lies over it. */
const DialogPlace = ({ isCovered, children }: { isCovered: boolean; children: ReactNode }) => (
  <View {...useHiddenLayer(isCovered, 'box-none')} style={StyleSheet.absoluteFill}>
    {children}
  </View>
);

/** All open dialogs, the newest on top. */
export const OpenDialogs = () => {
  const dialogs = useSelector(dialogSelector.dialogs);
  const { height } = useSafeAreaFrame();
  const dispatch = useDispatch();

  const resolve = (id: DialogId, payload?: ModalPayload | ActionSheetPayload) => {
    dispatch(DialogActions.resolveDialog(id, payload));
  };

  const renderDialog = (
    dialog: DialogEntry,
    common: { dismissed: boolean; onRemove: (id: DialogId) => void },
  ) => {
    switch (dialog.dialogType) {
      case DialogType.MODAL:
        return <DialogModalView {...common} dialogPayload={dialog} resolveModal={resolve} />;
      case DialogType.ACTION_SHEET:
        return (
          <DialogActionSheetView
            {...common}
            dialogPayload={dialog}
            height={height}
            resolveActionSheet={resolve}
          />
        );
      case DialogType.ALERT:
        return (
          <DialogAlertView
            {...common}
            dialogPayload={dialog}
            height={height}
            resolveAlert={resolve}
          />
        );
      default:
        return null;
    }
  };

  const screens = dialogs.map((dialog) => ({ id: dialog.id, payload: dialog }));
  return (
    <View style={[StyleSheet.absoluteFill, styles.passing]}>
      {/* Browsers fetch a picture when it is drawn. This one tells that the network is gone. */}
      <Icon480 name="wifiOff" style={styles.invisible} />
      <MountTransitionController
        screens={screens}
        renderScreen={({ id, payload }, dismissed, onRemove, isCovered) => (
          // The ids 0 and "0" are two dialogs.
          <DialogPlace key={`${typeof id} ${id}`} isCovered={isCovered}>
            {renderDialog(payload, { dismissed, onRemove })}
          </DialogPlace>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  invisible: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
