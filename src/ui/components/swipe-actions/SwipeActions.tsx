import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { SwipeActionStrip } from './SwipeActionStrip';
import { getDisplayedOffset } from './swipeGeometry';
import { useSwipeMotion } from './useSwipeMotion';

export type SwipeAction<Key extends string = string> = { key: Key; label: string };

type Props<Key extends string> = {
  /** The row. It needs a background of its own. */
  children: ReactNode;
  /** Up to three. A full swipe fires the first. */
  actions: readonly SwipeAction<Key>[];
  onActionTrigger: (key: Key) => void;
  id: string;
  /** Of the row that is open, one for the whole list. */
  selectedSwipeId: string | undefined;
  onSelectedSwipeIdChange: (id: string | undefined) => void;
  width: number;
  colorPairBrandVariation: ColorPairBrandVariation;
  buttonWidth?: number;
  /** What is left of the row, in points, when letting go fires the first action. */
  autoTriggerThreshold?: number;
  disabled?: boolean;
};

/** A row that is pulled to the left to reach its actions. */
export const SwipeActions = <Key extends string>({
  children,
  actions,
  onActionTrigger,
  id,
  selectedSwipeId,
  onSelectedSwipeIdChange,
  width,
  colorPairBrandVariation: { bg, fg },
  buttonWidth = 80,
  autoTriggerThreshold = 120,
  disabled = false,
}: Props<Key>) => {
  const threshold = autoTriggerThreshold - width;
  const { gesture, drag, charge, isMoved, closeAfterAction } = useSwipeMotion({
    id,
    actionCount: actions.length,
    selectedSwipeId,
    onSelectedSwipeIdChange,
    disabled,
    threshold,
    openPosition: -buttonWidth * actions.length,
    fireFirstAction: () => fire(actions[0]),
  });
  const fire = (action: SwipeAction<Key> | undefined) => {
    if (action) {
      onActionTrigger(action.key);
    }
    closeAfterAction();
  };

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: getDisplayedOffset(drag.get(), threshold) }],
  }));
  const colors = [bg.variation1, bg.variation2, bg.variation3];
  const strips = actions.map(({ key, label }, index) => (
    <SwipeActionStrip
      key={key}
      {...{ label, index, width, buttonWidth, threshold, drag, charge }}
      count={actions.length}
      onPress={() => fire(actions[index])}
      color={colors[index] ?? bg.color}
      chargedColor={bg.color}
      textColor={fg.color}
    />
  ));
  return (
    <GestureDetector gesture={gesture}>
      <View style={[styles.container, isMoved && { backgroundColor: colors[actions.length - 1] }]}>
        {/* The first action lies on top. */}
        {isMoved && <ScreenReaderConditional.Off>{strips.reverse()}</ScreenReaderConditional.Off>}
        <Animated.View style={moved}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
