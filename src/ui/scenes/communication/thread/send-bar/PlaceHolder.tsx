import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  BAR_HEIGHT_PADDING_VERTICAL,
  BAR_MARGIN,
  MESSAGE_FONT_SIZE,
  MESSAGE_MIN_HEIGHT,
} from '../messageMeasures';

type Props = { opacity: SharedValue<number>; text: string };

/** Over the text field until the customer writes. The field itself bears the same name. */
export const PlaceHolder = ({ opacity, text }: Props) => {
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View aria-hidden style={[styles.box, fade]}>
      <TextPlain
        text={text}
        fontSize={MESSAGE_FONT_SIZE}
        color={colorScheme.foregroundColors.dark.shade3}
        numberOfLines={1}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: BAR_MARGIN,
    right: BAR_MARGIN,
    bottom: BAR_HEIGHT_PADDING_VERTICAL,
    height: MESSAGE_MIN_HEIGHT,
    paddingHorizontal: 14,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
