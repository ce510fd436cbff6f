import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAdjustableProps } from '~/ui/components/accessibility/getAdjustableProps';

/** So many steps lead through a series, however long it is. */
const STEPS = 20;

type Props = {
  count: number;
  summary: string;
  describePoint: (index: number) => string;
  onStep: (index: number) => void;
};

/** The chart for those who listen: what it shows, and its points one after the other. */
export const SpokenSeries = ({ count, summary, describePoint, onStep }: Props) => {
  const [position, setPosition] = useState<number>();
  const last = count - 1;
  const index = Math.min(position ?? last, last);

  const step = (change: number) => {
    const next = index + change * Math.max(1, Math.round(last / STEPS));
    const held = Math.min(Math.max(next, 0), last);
    setPosition(held);
    onStep(held);
  };
  if (count === 0) {
    return null;
  }
  return (
    <View
      {...getAdjustableProps(step)}
      accessibilityLabel={summary}
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={index}
      aria-valuetext={describePoint(index)}
      style={StyleSheet.absoluteFill}
    />
  );
};
