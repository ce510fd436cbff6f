import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { LiveTextHandle } from './LiveText';

/** The marks of the point that was chosen last, and the texts that tell its value and its time. */
export type ChosenPoint = {
  dotValueX: SharedValue<number>;
  dotValueY: SharedValue<number>;
  tooltipVisibleValue: SharedValue<number>;
  yValueRef?: RefObject<LiveTextHandle | null>;
  xValueRef?: RefObject<LiveTextHandle | null>;
};
