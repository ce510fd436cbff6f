import { useEffect, useRef, useState } from 'react';
import { makeMutable, type SharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { springConfig } from '~/ui/components/animation/springConfig';
import type { PanelConfiguration, PanelRecord } from './PanelConfiguration';
import { getPanelKey, getPositions } from './panelPositions';

const panelSpring = springConfig({ stiffness: 400, damping: 100 });

/** Offsets stay when their panel leaves the list: it comes back to where it was. */
const createPanelOffsets = () => {
  const offsets = new Map<string, SharedValue<number>>();
  return (key: string, position: number) => {
    const offset = offsets.get(key) ?? makeMutable(position);
    offsets.set(key, offset);
    return offset;
  };
};

/** Tells where each panel of a form is, and moves the panels when the form goes on or back. */
export const usePanelController = <Configuration extends PanelConfiguration>(
  panelConfigurations: readonly Configuration[],
  currentIndex: number,
  completedIndex: number,
): PanelRecord<Configuration>[] => {
  const { height } = useSafeAreaFrame();
  const [getOffset] = useState(createPanelOffsets);
  const [scrollRefs] = useState<PanelRecord['scrollRefs']>(() => new Map());
  const scrollToTop = (key: string, index: number) =>
    scrollRefs.get(getPanelKey(key, index))?.scrollTo({ y: 0, animated: true });

  const resetPanelPosition = () => {
    const panel = panelConfigurations[currentIndex];
    if (panel) {
      scrollToTop(panel.key, currentIndex);
    }
  };
  const panels = getPositions(panelConfigurations, currentIndex, completedIndex, height).map(
    (panel, index) => ({
      ...panel,
      index,
      positionAnimatedValue: getOffset(panel.key, panel.position),
      scrollRefs,
      panelConfigurations,
      resetPanelPosition,
    }),
  );

  const drawn = useRef({ currentIndex, completedIndex, panelConfigurations, height });
  useEffect(() => {
    const previous = drawn.current;
    drawn.current = { currentIndex, completedIndex, panelConfigurations, height };
    const changedHeader = panelConfigurations.findIndex(
      ({ headerHeight }, index) =>
        headerHeight !== previous.panelConfigurations[index]?.headerHeight,
    );
    const isSameStep =
      currentIndex === previous.currentIndex && completedIndex === previous.completedIndex;
    if (isSameStep && changedHeader <= 0) {
      // A browser's window can change: what waits at its lower edge stays there.
      if (height !== previous.height) {
        for (const { position, positionAnimatedValue } of panels) {
          positionAnimatedValue.set(position);
        }
      }
      return;
    }
    for (const { key, index, position, positionAnimatedValue } of panels) {
      scrollToTop(key, index);
      // What lies below a header that grows must not be seen through it.
      const isBelowChange = changedHeader > 0 && index > changedHeader;
      positionAnimatedValue.set(isBelowChange ? position : withSpring(position, panelSpring));
    }
  });

  return panels;
};
