import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useInert } from '~/platform/inert/useInert';
import { DialogAlertViewContent } from './DialogAlertViewContent';
import { DialogBackdrop } from './DialogBackdrop';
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
  const distance = useDerivedValue(() => motion.drag.get() - (1 - motion.entry.get()) * height);
  const position = useAnimatedStyle(() => ({
    transform: [
      { translateY: easeAlertDrag(motion.drag.get()) - (1 - motion.entry.get()) * height },
    ],
  }));

  return (
    <View ref={useInert(dismissed)} style={[StyleSheet.absoluteFill, styles.passing]}>
      <DialogBackdrop motion={motion} dragRange={-height} intensity={40} tint="light" />
      <GestureDetector gesture={gesture}>
        <View
          collapsable={false}
          style={[StyleSheet.absoluteFill, dismissed && styles.untouchable]}
        />
      </GestureDetector>
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, position]}>
        <DialogAlertViewContent
          options={options}
          animatedValue={distance}
          height={height}
          onPress={closeAlert}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
