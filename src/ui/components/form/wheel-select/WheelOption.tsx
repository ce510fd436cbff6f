import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated from 'react-native-reanimated';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useWheelTranformStyle, type WheelPlace } from './useWheelTranformStyle';

type Props = WheelPlace & {
  label: string;
  accessibilityLabel?: string;
  index: number;
  itemHeight: number;
  color: string;
  isSelected: boolean;
  onPress: (index: number) => void;
};

export const WheelOption = ({
  label,
  accessibilityLabel,
  index,
  itemHeight,
  color,
  isSelected,
  onPress,
  ...place
}: Props) => {
  const { itemWidth } = place;
  const transform = useWheelTranformStyle({ ...place, itemPosition: index * itemWidth });
  return (
    <Animated.View style={[{ width: itemWidth, height: itemHeight }, transform]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        {...toAriaState({ selected: isSelected })}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={() => onPress(index)}
        style={styles.touchable}
      >
        <TextPlain
          text={label}
          fontSize={14}
          color={color}
          numberOfLines={1}
          accessibilityRole={undefined}
        />
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  touchable: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
