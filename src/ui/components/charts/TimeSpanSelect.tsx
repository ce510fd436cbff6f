import { startTransition, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TimeSpan, TimeSpanChoice } from './TimeSpan';
import { TIME_SPAN_BULLET_HEIGHT, TimeSpanBullet } from './TimeSpanBullet';

export const TIME_SPAN_HEIGHT = TIME_SPAN_BULLET_HEIGHT;

type Props = {
  timeSpanList: readonly TimeSpanChoice[];
  value: TimeSpan;
  /** What was chosen is still loading. */
  fetching: boolean;
  color: string;
  activeColor: string;
  onPress: (timeSpan: TimeSpan) => void;
};

/** How far back a chart looks, as a row of bullets. */
export const TimeSpanSelect = ({
  timeSpanList,
  value,
  fetching,
  color,
  activeColor,
  onPress,
}: Props) => {
  const [previous, setPrevious] = useState<TimeSpan>();
  return (
    <View style={styles.row}>
      {timeSpanList.map(({ id, label }) => (
        <TimeSpanBullet
          key={id}
          label={label}
          color={color}
          activeColor={activeColor}
          active={id === value}
          wasActive={id === previous}
          fetching={fetching}
          disabled={fetching}
          // The press shows at once; drawing all that depends on the span takes longer.
          onPress={() =>
            startTransition(() => {
              setPrevious(value);
              onPress(id);
            })
          }
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: TIME_SPAN_HEIGHT, justifyContent: 'space-evenly' },
});
