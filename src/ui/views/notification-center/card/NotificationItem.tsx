import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { ImageAccessible } from '~/ui/components/icons/ImageAccessible';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { InternalNotification } from '../internalNotifications';

type Props = { notification: InternalNotification; height: number; pressed: boolean };

export const NotificationItem = ({ notification, height, pressed }: Props) => {
  const { header, body, image, accessibilityLabelImageAltText = '' } = notification;
  const press = useSharedValue(0);
  useEffect(() => {
    press.set(withTiming(pressed ? 1 : 0, { duration: pressed ? 20 : 100 }));
  }, [press, pressed]);
  const dim = useAnimatedStyle(() => ({ opacity: 1 - (1 - ACTIVE_OPACITY) * press.get() }));
  return (
    <View style={styles.row}>
      {image ? (
        <ImageAccessible
          source={{ uri: image }}
          accessibilityLabel={accessibilityLabelImageAltText}
          style={{ width: height + 3, height: height + 3 }}
        />
      ) : null}
      <Animated.View style={[styles.texts, dim]}>
        <TextPlain text={header} fontSize={14} fontWeight="black" numberOfLines={1} />
        <TextPlain text={body} fontSize={13} numberOfLines={2} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', borderRadius: 12, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'center', paddingHorizontal: 20, gap: 4 },
});
