import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { getScrollGeometry } from './scrollGeometry';

/** Moves a chart that is wider than its frame. */
export const useScrollBarProps = (options: Parameters<typeof getScrollGeometry>[0]) => {
  const geometry = getScrollGeometry(options);
  const { scrollDistanceRange, canvasDistanceRange } = geometry;
  const scrollDragX = useSharedValue(0);
  // A shorter series holds the bar, and with it the chart, within its own range.
  const scrollPositionX = useDerivedValue(() =>
    Math.min(Math.max(scrollDragX.get(), 0), scrollDistanceRange),
  );
  const canvasPositionX = useDerivedValue(
    () => (-canvasDistanceRange * scrollPositionX.get()) / scrollDistanceRange,
  );
  return { ...geometry, scrollDragX, scrollPositionX, canvasPositionX };
};
