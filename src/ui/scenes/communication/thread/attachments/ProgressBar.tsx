import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getShownFraction } from './getShownFraction';
import type { UploadAttachmentItem } from './useFileInputUploader';

type Props = { item: UploadAttachmentItem; onProgressDone: () => void };

export const ProgressBar = ({ item, onProgressDone }: Props) => {
  const fraction = getShownFraction(item);
  const fill = useSharedValue(0);

  const reportDone = useEffectEvent(onProgressDone);
  const moveTo = useEffectEvent((target: number) => {
    fill.set(
      withTiming(target, { duration: 1000 }, (isFinished) => {
        if (isFinished && target >= 1) {
          scheduleOnRN(reportDone);
        }
      }),
    );
  });
  useEffect(() => moveTo(fraction), [fraction]);

  const fillStyle = useAnimatedStyle(() => ({ width: `${100 * Math.min(fill.get(), 1)}%` }));
  return (
    <View style={[styles.track, { backgroundColor: colorScheme.foregroundColors.dark.shade1 }]}>
      <Animated.View
        style={[
          styles.track,
          { backgroundColor: colorScheme.actionColors.action.bg.color },
          fillStyle,
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ track: { height: 2 } });
