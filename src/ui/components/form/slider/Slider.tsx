import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { getAdjustableProps } from '~/ui/components/accessibility/getAdjustableProps';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  value: number;
  minimumValue: number;
  maximumValue: number;
  /** The highest value that can be chosen, where that is less than the end of the track. */
  upperLimit?: number;
  onValueChange: (value: number) => void;
  /** Told the last value when the finger is lifted. */
  onSlidingComplete?: (value: number) => void;
  accessibilityLabel: string;
  accessibilityValueText?: string;
};

const THUMB_SIZE = 28;

/** Chooses a whole number on a track. */
export const Slider = ({
  value,
  minimumValue,
  maximumValue,
  upperLimit = maximumValue,
  onValueChange,
  onSlidingComplete,
  accessibilityLabel,
  accessibilityValueText,
}: Props) => {
  const [width, setWidth] = useState(0);
  const start = useRef({ pageX: 0, offset: 0 });
  const lastValue = useRef(value);
  const range = maximumValue - minimumValue;
  const trackLength = Math.max(width - THUMB_SIZE, 1);
  const position = Math.min(Math.max((value - minimumValue) / range, 0), 1);

  const choose = (next: number) => {
    const chosen = Math.min(Math.max(next, minimumValue), Math.min(upperLimit, maximumValue));
    if (chosen !== lastValue.current) {
      lastValue.current = chosen;
      onValueChange(chosen);
    }
  };
  const chooseAt = (offset: number) =>
    choose(Math.round(minimumValue + (offset / trackLength) * range));
  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    lastValue.current = value;
    start.current = {
      pageX: nativeEvent.pageX,
      offset: nativeEvent.locationX - THUMB_SIZE / 2,
    };
    chooseAt(start.current.offset);
  };
  const slide = ({ nativeEvent }: GestureResponderEvent) =>
    chooseAt(start.current.offset + nativeEvent.pageX - start.current.pageX);
  const finish = () => onSlidingComplete?.(lastValue.current);
  const step = (change: number) => {
    lastValue.current = value;
    choose(value + change);
    finish();
  };

  const { action } = colorScheme.actionColors;
  return (
    <View
      {...getAdjustableProps(step)}
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={minimumValue}
      aria-valuemax={upperLimit}
      aria-valuenow={value}
      aria-valuetext={accessibilityValueText}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={slide}
      onResponderRelease={finish}
      // A call that comes in takes the finger away, but not what it has chosen.
      onResponderTerminate={finish}
      style={styles.slider}
    >
      <View style={[styles.track, { backgroundColor: colorScheme.foregroundColors.dark.shade2 }]}>
        <View
          style={[
            styles.chosen,
            { width: position * trackLength, backgroundColor: action.bg.variation2 },
          ]}
        />
      </View>
      <View
        style={[styles.thumb, { left: position * trackLength, backgroundColor: action.bg.color }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', touchAction: 'none' } as object,
  track: {
    height: 4,
    marginHorizontal: THUMB_SIZE / 2,
    borderRadius: 2,
    pointerEvents: 'none',
  },
  chosen: { height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    pointerEvents: 'none',
  },
});
