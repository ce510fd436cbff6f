/*
 * Connects an alert from the dialog state to its motion, its drag gesture and its content. The
 * close button and the gesture share one `closeAlert`, which answers with the dialog's id alone.
 * It mirrors the action sheet: the exit is negative, because the alert leaves through the top.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { DialogAlertViewContent } from './DialogAlertViewContent';
import { DialogLayer } from './DialogLayer';
import type { DialogEntry, DialogId, DialogType } from './DialogOptions';
import { easeAlertDrag } from './sheetMotion';
import { useDialogMotion } from './useDialogMotion';
import { useSheetDrag } from './useSheetDrag';

type Props = {
  dialogPayload: Extract<DialogEntry, { dialogType: typeof DialogType.ALERT }>;
  dismissed: boolean;
  height: number;
  resolveAlert: (id: DialogId) => void;
  onRemove: (id: DialogId) => void;
};

/** A notice that comes down from the top of the window and stays until it is closed. */
export const DialogAlertView = ({
  dialogPayload: { id, options },
  dismissed,
  height,
  resolveAlert,
  onRemove,
}: Props) => {
  const closeAlert = () => resolveAlert(id);

  const motion = useDialogMotion({ id, dismissed, onRemove });
  const gesture = useSheetDrag({ motion, dismissed, exit: -height, close: closeAlert });
  // Negative means above its place. With a height of 800 and no drag, the distance runs from -800
  // at entry 0 through -400 at entry 0.5 to 0 at entry 1.
  const distance = useDerivedValue(() => motion.drag.get() - (1 - motion.entry.get()) * height);

  return (
    <DialogLayer
      dismissed={dismissed}
      motion={motion}
      exit={-height}
      easeDrag={easeAlertDrag}
      gesture={gesture}
      intensity={40}
      tint="light"
    >
      <DialogAlertViewContent
        options={options}
        animatedValue={distance}
        height={height}
        onPress={closeAlert}
      />
    </DialogLayer>
  );
};
