import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useInert } from '~/platform/inert/useInert';
import { DialogActionSheetContent } from './DialogActionSheetContent';
import { DialogBackdrop } from './DialogBackdrop';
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
  const closeAlert = () => answer(ACTION_SHEET_DISMISS);

  const motion = useDialogMotion({ id, dismissed, onRemove });
  const gesture = useSheetDrag({ motion, dismissed, exit: height, close: closeAlert });
  const distance = useDerivedValue(() => motion.drag.get() + (1 - motion.entry.get()) * height);
  const position = useAnimatedStyle(() => ({
    transform: [
      { translateY: easeActionSheetDrag(motion.drag.get()) + (1 - motion.entry.get()) * height },
    ],
  }));

  return (
    <View ref={useInert(dismissed)} style={[StyleSheet.absoluteFill, styles.passing]}>
      <DialogBackdrop motion={motion} dragRange={height} intensity={40} tint="dark" />
      <GestureDetector gesture={gesture}>
        <View
          collapsable={false}
          style={[StyleSheet.absoluteFill, dismissed && styles.untouchable]}
        />
      </GestureDetector>
      <Animated.View
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, styles.holder, position]}
      >
        <DialogActionSheetContent
          options={options}
          animatedValue={distance}
          onActionPress={answer}
          onDismiss={closeAlert}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  holder: {
    justifyContent: 'flex-end',
    paddingBottom: DIALOG_MARGIN_BOTTOM,
  },
});
