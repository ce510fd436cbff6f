import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { Icon480 } from '~/ui/components/icons/Icon480';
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

/** All open dialogs, the newest on top. */
export const OpenDialogs = () => {
  const dialogs = useSelector(dialogSelector.dialogs);
  const { height } = useSafeAreaFrame();
  const dispatch = useDispatch();

  const resolve = (id: DialogId, payload?: ModalPayload | ActionSheetPayload) => {
    dispatch(DialogActions.resolveDialog(id, payload));
  };

  const renderDialog = (
    { payload: dialog }: { payload: DialogEntry },
    dismissed: boolean,
    onRemove: (id: DialogId) => void,
  ) => {
    // The ids 0 and "0" are two dialogs.
    const key = `${typeof dialog.id} ${dialog.id}`;
    const common = { dismissed, onRemove };
    switch (dialog.dialogType) {
      case DialogType.MODAL:
        return (
          <DialogModalView key={key} {...common} dialogPayload={dialog} resolveModal={resolve} />
        );
      case DialogType.ACTION_SHEET:
        return (
          <DialogActionSheetView
            key={key}
            {...common}
            dialogPayload={dialog}
            height={height}
            resolveActionSheet={resolve}
          />
        );
      case DialogType.ALERT:
        return (
          <DialogAlertView
            key={key}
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
      <MountTransitionController screens={screens} renderScreen={renderDialog} />
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  invisible: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
