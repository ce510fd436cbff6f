import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { getDisplayedOffset, getStripOffset } from './swipeGeometry';

type Props = {
  label: string;
  onPress: () => void;
  index: number;
  count: number;
  width: number;
  buttonWidth: number;
  threshold: number;
  drag: SharedValue<number>;
  /** From 0 to 1 while a release would fire the first action. */
  charge: SharedValue<number>;
  color: string;
  chargedColor: string;
  textColor: string;
};

/** An action behind a row. It reaches far beyond the screen, so that no gap opens beside it. */
export const SwipeActionStrip = ({
  label,
  onPress,
  index,
  count,
  width,
  buttonWidth,
  threshold,
  drag,
  charge,
  color,
  chargedColor,
  textColor,
}: Props) => {
  const placed = useAnimatedStyle(() => {
    const rowOffset = getDisplayedOffset(drag.get(), threshold);
    const offset = getStripOffset(rowOffset, { index, count, buttonWidth });
    const pull = index === 0 ? charge.get() : 0;
    return {
      backgroundColor: interpolateColor(charge.get(), [0, 1], [color, chargedColor]),
      transform: [{ translateX: offset + pull * (rowOffset - offset) }],
    };
  });
  const press = useSinglePress(onPress);
  return (
    <Animated.View style={[styles.strip, { left: width, width: 2 * width }, placed]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={1}
        onPress={press}
        style={styles.touchable}
      >
        <View style={[styles.label, { width: buttonWidth }]}>
          <TextPlain
            text={label}
            fontSize={13}
            color={textColor}
            adjustsFontSizeToFit
            numberOfLines={2}
            defaultTextAlign="center"
            accessibilityRole={undefined}
          />
        </View>
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, bottom: 0 },
  touchable: { flex: 1 },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
});
