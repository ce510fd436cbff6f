import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { formatDialog } from '~/ui/components/accessibility/spokenLabels';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { OVERLAY_ROUNDED_CORNER_RADIUS } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { DialogLayer } from './DialogLayer';
import type { DialogEntry, DialogId, DialogType, ModalPayload } from './DialogOptions';
import { DIALOG_MARGIN_BOTTOM, DIALOG_MARGIN_HORIZONTAL, ModalStatus } from './dialogConstants';
import { ModalContent } from './ModalContent';
import { ModalDetails } from './ModalDetails';
import { useDialogMotion } from './useDialogMotion';
import { useModalGestures } from './useModalGestures';

type Props = {
  dialogPayload: Extract<DialogEntry, { dialogType: typeof DialogType.MODAL }>;
  dismissed: boolean;
  resolveModal: (id: DialogId, payload: ModalPayload) => void;
  onRemove: (id: DialogId) => void;
};

/** A question on a card at the bottom of the window. */
export const DialogModalView = ({ dialogPayload, dismissed, resolveModal, onRemove }: Props) => {
  const { id, options } = dialogPayload;
  const { height } = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const [areDetailsShown, setAreDetailsShown] = useState(false);
  const detailsOpacity = useDerivedValue<number>(() =>
    withTiming(areDetailsShown ? 1 : 0, { duration: 100 }),
  );
  const card = useRef<ComponentRef<typeof View>>(null);
  useSetScreenReaderFocusOnMount(card);

  const motion = useDialogMotion({ id, dismissed, onRemove });
  const gestures = useModalGestures({
    motion,
    height,
    enabled: Boolean(options.cancelEnabled) && !dismissed,
    cancel: () => resolveModal(id, { status: ModalStatus.CANCELLED }),
  });

  const answer = (buttonId: string) =>
    resolveModal(id, { buttonId, status: ModalStatus.BUTTON_PRESSED });
  const { buttons = [], extraButton } = options;

  return (
    <DialogLayer
      dismissed={dismissed}
      motion={motion}
      exit={height}
      gesture={gestures}
      intensity={45}
      tint="dark"
      style={styles.holder}
    >
      <View
        ref={card}
        role="dialog"
        aria-label={formatDialog(options)}
        accessibilityViewIsModal
        style={[
          styles.card,
          {
            backgroundColor: colorScheme.staticColors.white.color,
            maxHeight: height - insets.top - 2 * DIALOG_MARGIN_BOTTOM,
          },
        ]}
      >
        {options.details ? (
          <ModalDetails
            details={options.details}
            opacity={detailsOpacity}
            isShown={areDetailsShown}
            onClose={() => setAreDetailsShown(false)}
          />
        ) : null}
        <ModalContent
          options={options}
          detailsOpacity={detailsOpacity}
          isCovered={areDetailsShown}
          onShowDetails={() => setAreDetailsShown(true)}
        />
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <ButtonPlain
              key={button.id}
              title={button.title}
              type={button.type === 'action' ? 'action' : 'light'}
              size="large"
              padding={0}
              elevatedSubtle
              testID={button.testID || button.id}
              onPress={() => answer(button.id)}
              style={[styles.button, index < buttons.length - 1 && styles.spacedButton]}
            />
          ))}
        </View>
        {extraButton && (
          <ButtonShy
            title={extraButton.title}
            testID={extraButton.testID ?? extraButton.id}
            onPress={() => answer(extraButton.id)}
            wrapperStyle={styles.extraButton}
          />
        )}
      </View>
    </DialogLayer>
  );
};

const styles = StyleSheet.create({
  holder: { justifyContent: 'flex-end' },
  card: {
    marginBottom: DIALOG_MARGIN_BOTTOM,
    marginHorizontal: DIALOG_MARGIN_HORIZONTAL,
    paddingBottom: 30,
    borderRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
  },
  buttons: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: '8%',
  },
  button: { flex: 1 },
  spacedButton: { marginRight: '4%' },
  extraButton: { marginTop: 10 },
});
