import { useSharedValue } from 'react-native-reanimated';
import { createLinearScale, getExtent, widenToRoundEnds } from './linearScale';

type Options<Item> = {
  data?: readonly Item[];
  yValue: (item: Item, index: number) => number;
  graphHeight: number;
};

/** Where the values of a chart lie, and whether the marks of a chosen point are seen. */
export const useAreaChartProps = <Item>({ data = [], yValue, graphHeight }: Options<Item>) => {
  const tooltipVisibleValue = useSharedValue(0);
  const [low, high] = getExtent(data.map(yValue));
  const margin = (high - low) * 0.1;
  return {
    yScale: createLinearScale(widenToRoundEnds([low - margin, high + margin]), [graphHeight, 0]),
    tooltipVisibleValue,
  };
};
