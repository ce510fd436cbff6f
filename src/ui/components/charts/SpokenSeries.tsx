import { useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';

/** So many steps lead through a series, however long it is. */
const STEPS = 20;

type Props = {
  count: number;
  summary: string;
  describePoint: (index: number) => string;
  onStep: (index: number) => void;
};

const directions: Readonly<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** The chart for those who listen: what it shows, and its points one after the other. */
export const SpokenSeries = ({ count, summary, describePoint, onStep }: Props) => {
  const [position, setPosition] = useState<number>();
  const last = count - 1;
  const index = Math.min(position ?? last, last);

  const step = (name: string) => {
    const next = index + (directions[name] ?? 0) * Math.max(1, Math.round(last / STEPS));
    const held = Math.min(Math.max(next, 0), last);
    setPosition(held);
    onStep(held);
  };
  if (count === 0) {
    return null;
  }
  // Browsers have keys in place of the gestures of a screen reader.
  const keys: object = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (directions[event.key]) {
        event.preventDefault();
        step(event.key);
      }
    },
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={summary}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        step(nativeEvent.actionName)
      }
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={index}
      aria-valuetext={describePoint(index)}
      {...keys}
      style={StyleSheet.absoluteFill}
    />
  );
};
