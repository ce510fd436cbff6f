import { type PanelConfiguration, type PanelPosition, PositionState } from './PanelConfiguration';

/** How far below the frame the panels wait that are not to be seen. */
const INACTIVE_DISTANCE = 20;
/** What is left to be seen of each panel in a collapsed stack. */
const COLLAPSED_HEIGHT = 20;

export const getPanelKey = (key: string, index: number) => `${key}-${index}`;

export const getPositionState = (
  index: number,
  currentIndex: number,
  completedIndex: number,
): PositionState => {
  if (index <= currentIndex) {
    return PositionState.OPEN;
  }
  if (index <= completedIndex) {
    return PositionState.STACKED;
  }
  return index - 1 <= completedIndex ? PositionState.NEXTUP : PositionState.INACTIVE;
};

/** The height of the strip that is seen of a panel. */
export const getPositionValue = (
  state: PositionState,
  { headerHeight, nextupHeight }: PanelConfiguration,
) => {
  switch (state) {
    case PositionState.NEXTUP:
      return nextupHeight;
    case PositionState.INACTIVE:
      return 0;
    default:
      return headerHeight;
  }
};

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

/** Filled panels line up along the bottom edge, the next one last. */
export const getPositions = <Configuration extends PanelConfiguration>(
  configurations: readonly Configuration[],
  currentIndex: number,
  completedIndex: number,
  frameHeight: number,
): (Configuration & PanelPosition)[] => {
  const strips = configurations.map((configuration, index) => {
    const state = getPositionState(index, currentIndex, completedIndex);
    return { configuration, state, height: getPositionValue(state, configuration) };
  });
  const heights = strips.map(({ height }) => height);
  const firstUnfilled = strips.findIndex(
    ({ state }) => state === PositionState.NEXTUP || state === PositionState.INACTIVE,
  );
  const stackPosition =
    frameHeight - sum(firstUnfilled < 0 ? heights : heights.slice(0, firstUnfilled + 1));

  const getPosition = (state: PositionState) => {
    switch (state) {
      case PositionState.OPEN:
        return 0;
      case PositionState.INACTIVE:
        return frameHeight + INACTIVE_DISTANCE;
      default:
        return stackPosition;
    }
  };

  return strips.map(({ configuration, state }, index) => ({
    ...configuration,
    positionState: state,
    position: getPosition(state),
    headerOffsetY: sum(heights.slice(0, index)),
    stackedOffsetY:
      state === PositionState.STACKED
        ? sum(
            strips
              .slice(index)
              .filter((strip) => strip.state === PositionState.STACKED)
              .map(({ height }) => height - COLLAPSED_HEIGHT),
          )
        : 0,
  }));
};
