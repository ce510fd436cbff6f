/*
 * Moves a small box across a band, driven by one shared value that runs from 0 (at the right edge)
 * to 1 (at the left). The dismissed flag picks the direction, and the parent is told to drop the
 * screen when the way out has run to its end.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';

/**
 * Serves both the styles and the distance travelled, so the box starts flush with the right edge
 * of the display.
 */
const BOX_SIZE = 50;

type Props = {
  id: number;
  /**
   * The rotation is in degrees and stays fixed while the box moves.
   */
  payload: { title: string; rotation: number };
  index: number;
  dismissed: boolean;
  /**
   * Called with the page's own id after the slide out, so the parent must keep a dismissed page
   * mounted until then. It is a dependency of the effect: a new function at each render would set
   * the animation anew.
   */
  removeScreen: (id: number) => void;
};

/** Slides in from the right, and slowly out again when it is dismissed. */
export const Page = ({ id, payload, index, dismissed, removeScreen }: Props) => {
  // Starting at 0 puts the box at the right before the first effect runs. Changes to it move the
  // box without a render.
  const progress = useSharedValue(0);
  const { title, rotation } = payload;

  useEffect(() => {
    if (!dismissed) {
      progress.set(withTiming(1, { duration: 1000 }));
      return;
    }
    // The timing starts from wherever the box is, so a page dismissed halfway in still takes the
    // full 3 seconds to leave.
    progress.set(
      withTiming(0, { duration: 3000 }, (finished) => {
        // Cut short, the screen has come back.
        if (finished) {
          // The callback runs on the UI thread, while removeScreen belongs to the JavaScript
          // thread of React Native, so the call is handed over with its argument.
          scheduleOnRN(removeScreen, id);
        }
      }),
    );
  }, [progress, dismissed, id, removeScreen]);

  // On a display 390 wide the way is 340: progress 0 gives a shift of 340, 0.5 gives 170 and 1
  // gives 0. The shift stands before the rotation so that it follows the screen's horizontal and
  // not the tilted axis of the box.
  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateX: (1 - progress.get()) * (displayWidth - BOX_SIZE) },
      { rotate: `${rotation}deg` },
    ],
  }));

  return (
    <View style={styles.band}>
      <Animated.View style={[styles.box, motion]}>
        <TextPlain text={title} fontWeight="bold" />
        <TextComp text={String(index)} fontSize={11} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { height: BOX_SIZE, backgroundColor: 'rgba(0, 255, 255, 0.5)' },
  box: {
    width: BOX_SIZE,
    height: BOX_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 0, 0.5)',
  },
});
