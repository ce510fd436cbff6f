/*
 * Connects an action sheet from the dialog state to its motion, its drag gesture and its content.
 * Every way of closing it from here ends in `resolveActionSheet`, with either the chosen action or
 * the dismiss id. `onRemove` is a separate step, handed to `useDialogMotion`.
 */
import { StyleSheet } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';
import { DialogActionSheetContent } from './DialogActionSheetContent';
import { DialogLayer } from './DialogLayer';
import type { ActionSheetPayload, DialogEntry, DialogId, DialogType } from './DialogOptions';
import { ACTION_SHEET_DISMISS, DIALOG_MARGIN_BOTTOM } from './dialogConstants';
import { easeActionSheetDrag } from './sheetMotion';
import { useDialogMotion } from './useDialogMotion';
import { useSheetDrag } from './useSheetDrag';

type Props = {
  dialogPayload: Extract<DialogEntry, { dialogType: typeof DialogType.ACTION_SHEET }>;
  dismissed: boolean;
  height: number;
  resolveActionSheet: (id: DialogId, payload: ActionSheetPayload) => void;
  onRemove: (id: DialogId) => void;
};

/** A choice among actions on a card at the bottom of the window. */
export const DialogActionSheetView = ({
  dialogPayload: { id, options },
  dismissed,
  height,
  resolveActionSheet,
  onRemove,
}: Props) => {
  const answer = (actionId: DialogId) => resolveActionSheet(id, { actionId });
  // Dismissal is an ordinary answer with a reserved id, so no action of a sheet may use that id
  // itself.
  const closeAlert = () => answer(ACTION_SHEET_DISMISS);

  const motion = useDialogMotion({ id, dismissed, onRemove });
  const gesture = useSheetDrag({ motion, dismissed, exit: height, close: closeAlert });
  // Positive means below its place. With a height of 800 and no drag, the distance is 800 at entry
  // 0, 400 at entry 0.5 and 0 at entry 1; after that only the drag counts.
  const distance = useDerivedValue(() => motion.drag.get() + (1 - motion.entry.get()) * height);

  return (
    <DialogLayer
      dismissed={dismissed}
      motion={motion}
      exit={height}
      easeDrag={easeActionSheetDrag}
      gesture={gesture}
      intensity={40}
      tint="dark"
      style={styles.holder}
    >
      <DialogActionSheetContent
        options={options}
        animatedValue={distance}
        onActionPress={answer}
        onDismiss={closeAlert}
      />
    </DialogLayer>
  );
};

const styles = StyleSheet.create({
  holder: {
    justifyContent: 'flex-end',
    paddingBottom: DIALOG_MARGIN_BOTTOM,
  },
});
