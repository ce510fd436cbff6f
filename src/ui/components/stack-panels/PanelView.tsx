import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useArrival } from '~/platform/inert/useInert';
import { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { DelegatedHeaders } from './DelegatedHeaders';
import { type PanelRecord, PositionState } from './PanelConfiguration';
import { PanelTransitionContainer } from './PanelTransitionContainer';
import { getPanelKey } from './panelPositions';

/** Pulled down this far beyond its top, a panel gives way to the one before it. */
const PULL_BACK_DISTANCE = 60;

type Props = {
  panel: PanelRecord;
  currentIndex: number;
  headerPressEnabled: boolean;
  collapsedStackEnabled: boolean;
  pressPanel: (index: number) => void;
  getNavigationLabel: (key: string) => string;
  /** What the headers say, by the keys of their panels. */
  summaries: Readonly<Record<string, string>>;
  children?: ReactNode;
};

export const PanelView = ({
  panel,
  currentIndex,
  headerPressEnabled,
  collapsedStackEnabled,
  pressPanel,
  getNavigationLabel,
  summaries,
  children,
}: Props) => {
  const { key, index, positionState, headerOffsetY, positionAnimatedValue, scrollRefs } = panel;
  const isCurrent = index === currentIndex;
  const isNextUp = positionState === PositionState.NEXTUP;
  const { scrollValue, onScrollAnimated } = useScrollEvent();
  const isDragged = useSharedValue(false);
  const pressHeader = useSinglePress(() => pressPanel(index));
  const getHeaderLabel = (headerKey: string) =>
    [getNavigationLabel(headerKey), summaries[headerKey]].filter(Boolean).join(', ');

  const canPullBack = isCurrent && index > 0;
  const pullBack = () => pressPanel(index - 1);
  useAnimatedReaction(
    () => scrollValue.get(),
    (offset) => {
      if (canPullBack && isDragged.get() && offset < -PULL_BACK_DISTANCE) {
        scheduleOnRN(pullBack);
      }
    },
  );

  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: positionAnimatedValue.get() }],
  }));
  const registerScrollView = (scrollView: Animated.ScrollView | null) => {
    if (!scrollView) {
      return;
    }
    scrollRefs.set(getPanelKey(key, index), scrollView);
    return () => {
      scrollRefs.delete(getPanelKey(key, index));
    };
  };

  return (
    <Animated.View
      pointerEvents={isCurrent ? 'auto' : 'box-none'}
      style={[StyleSheet.absoluteFill, position]}
    >
      <PanelTransitionContainer
        isCollapsed={collapsedStackEnabled && positionState === PositionState.STACKED}
        distance={panel.stackedOffsetY}
        isCurrent={isCurrent}
      >
        <View
          ref={useArrival(!isCurrent, { name: getNavigationLabel(key) })}
          aria-hidden={!isCurrent && !isNextUp}
          style={[styles.fill, !isCurrent && styles.untouchable]}
        >
          <Animated.ScrollView
            ref={registerScrollView}
            contentContainerStyle={styles.content}
            scrollEnabled={isCurrent && !panel.disableScroll}
            scrollEventThrottle={16}
            onScroll={onScrollAnimated}
            onScrollBeginDrag={() => isDragged.set(true)}
            onScrollEndDrag={() => isDragged.set(false)}
          >
            <DelegatedHeaders
              panels={panel.panelConfigurations.slice(0, index)}
              height={headerOffsetY}
              scrollValue={scrollValue}
              isEnabled={isCurrent}
              pressPanel={pressPanel}
              getHeaderLabel={getHeaderLabel}
            />
            {children}
          </Animated.ScrollView>
        </View>
        {positionState === PositionState.OPEN ? null : (
          <Pressable
            testID={panel.headerTestID ?? `panelHeader${key}`}
            accessible={!isNextUp}
            accessibilityRole="button"
            accessibilityLabel={getHeaderLabel(key)}
            disabled={isCurrent || !headerPressEnabled}
            onPress={pressHeader}
            style={[
              styles.header,
              { top: headerOffsetY, height: isNextUp ? panel.nextupHeight : panel.headerHeight },
            ]}
          />
        )}
      </PanelTransitionContainer>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  content: { minHeight: '100%' },
  header: { position: 'absolute', left: 0, right: 0 },
});
