import { useSharedValue } from 'react-native-reanimated';
import { createLinearScale, getExtent, widenToRoundEnds } from './linearScale';

type Options<Item> = {
  data?: readonly Item[];
  yValue: (item: Item, index: number) => number;
  graphHeight: number;
  /** About so many round values are named beside the chart. */
  ticks: number;
};

/** Where the values of a chart lie, and whether the marks of a chosen point are seen. */
export const useAreaChartProps = <Item>({
  data = [],
  yValue,
  graphHeight,
  ticks,
}: Options<Item>) => {
  const tooltipVisibleValue = useSharedValue(0);
  const [low, high] = getExtent(data.map(yValue));
  const margin = (high - low) * 0.1;
  return {
    yScale: createLinearScale(widenToRoundEnds([low - margin, high + margin]), [graphHeight, 0]),
    // An axis without values would read as prices of zero.
    ticks: data.length > 0 ? ticks : 0,
    tooltipVisibleValue,
  };
};
