import { type ComponentRef, type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { backKey } from '~/platform/linking/backKey';
import { IconN112Button } from '~/ui/components/buttons/IconN112Button';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ClearAllButton } from './ClearAllButton';
import { STACK_MAX_HEIGHT } from './stackMeasures';
import type { useHolderMotion } from './useHolderMotion';

const SCROLL_BACK_TIME = 300;

type Props = ReturnType<typeof useHolderMotion> & {
  fullHeight: number;
  contentHeight: number;
  /** Until the cards have come, the home screen beneath takes the touches. */
  isReady: boolean;
  onClearAll: () => void;
  children: ReactNode;
};

/** Holds the cards. Only these take touches, so the tab bar beneath the stack stays in reach. */
export const NotificationHolder = ({
  offset,
  expandedPos,
  isExpanded,
  gesture,
  collapse,
  fullHeight,
  contentHeight,
  isReady,
  onClearAll,
  children,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const headerLayer = useHiddenLayer(!isExpanded);
  const list = useRef<ComponentRef<typeof ScrollView>>(null);

  const close = () => {
    list.current?.scrollTo({ y: 0, animated: true });
    setTimeout(collapse, SCROLL_BACK_TIME);
  };
  const closeByKey = useEffectEvent(close);
  useEffect(() => {
    if (!isExpanded) {
      return;
    }
    // The home screen beneath is a first one: from there, the key leads out of the app.
    return backKey.subscribe(() => {
      closeByKey();
      return true;
    });
  }, [isExpanded]);

  const move = useAnimatedStyle(() => ({
    transform: [
      {
        // It can't be drawn higher than its place, and hardly lower.
        translateY: interpolate(
          offset.get(),
          [expandedPos - 1, expandedPos, 0, 10],
          [expandedPos - 1, expandedPos, 0, 2],
          { extrapolateLeft: Extrapolation.CLAMP },
        ),
      },
    ],
  }));
  const showHeader = useAnimatedStyle(() => ({
    opacity: interpolate(
      offset.get(),
      [expandedPos, expandedPos / 2, 0],
      [1, 0.2, 0],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View
        pointerEvents={isReady ? 'box-none' : 'none'}
        // As a stack, all but its upper part is below the screen.
        style={[styles.holder, { bottom: expandedPos, height: fullHeight }, move]}
      >
        <Animated.View {...headerLayer} style={[styles.header, showHeader]}>
          <ClearAllButton onPress={onClearAll} />
          <IconN112Button
            name="close"
            color={colorScheme.foregroundColors.light.color}
            accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
            onPress={close}
          />
        </Animated.View>
        <ScrollView
          ref={list}
          scrollEnabled={isExpanded}
          showsVerticalScrollIndicator={false}
          style={isExpanded ? styles.list : styles.stack}
          contentContainerStyle={[styles.passing, { height: contentHeight }]}
        >
          <View style={styles.passing}>{children}</View>
        </ScrollView>
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  holder: { position: 'absolute', left: 0, right: 0 },
  header: {
    position: 'absolute',
    top: -40,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingRight: 10,
  },
  list: { top: 10 },
  // A card that is swiped away tilts beyond the edge.
  stack: { top: 10, maxHeight: STACK_MAX_HEIGHT, overflow: 'visible', pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
});
