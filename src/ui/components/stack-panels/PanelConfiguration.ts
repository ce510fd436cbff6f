import type { SharedValue } from 'react-native-reanimated';

export const PositionState = {
  /** The current panel and those before it. */
  OPEN: 'Open',
  /** Filled panels after the current one. */
  STACKED: 'Stacked',
  /** The first panel that is still to be filled. */
  NEXTUP: 'Nextup',
  INACTIVE: 'Inactive',
} as const;
export type PositionState = (typeof PositionState)[keyof typeof PositionState];

export type PanelConfiguration = {
  /** Names the panel; unique in its drawer. */
  readonly key: string;
  readonly headerHeight: number;
  /** What is seen of the panel while it is the next one. */
  readonly nextupHeight: number;
  readonly disableScroll?: boolean;
  /** Of the control that leads on to the panel. */
  readonly headerTestID?: string;
};

export type PanelPosition = {
  readonly positionState: PositionState;
  /** Where the panel's layer begins, from the top of the frame. */
  readonly position: number;
  /** Where the panel itself begins in its layer: below the headers of the panels before it. */
  readonly headerOffsetY: number;
  /** How far the panel drops when the filled ones are collapsed. */
  readonly stackedOffsetY: number;
};

type ScrollablePanel = { scrollTo(options: { y: number; animated: boolean }): void };

/** A panel as its form configured it, with everything that the drawer knows about it. */
export type PanelRecord<Configuration extends PanelConfiguration = PanelConfiguration> =
  Configuration &
    PanelPosition & {
      readonly index: number;
      readonly positionAnimatedValue: SharedValue<number>;
      readonly scrollRefs: Map<string, ScrollablePanel>;
      readonly panelConfigurations: readonly Configuration[];
      /** Scrolls the current panel back to its top. */
      readonly resetPanelPosition: () => void;
    };
