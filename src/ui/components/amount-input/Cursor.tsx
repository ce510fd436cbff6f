import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { animationSettings } from '~/ui/components/animation/animationSettings';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Blinking } from './Blinking';

type Props = {
  isActive: boolean;
  width?: number;
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export const Cursor = ({
  isActive,
  width = 10,
  height = 16,
  color = colorScheme.foregroundColors.dark.color,
  style,
}: Props) => (
  <View style={[styles.box, { width, height }, style]}>
    {animationSettings.enableLoopingAnimations && (
      <Blinking isActive={isActive}>
        <View style={{ width: 2, height, backgroundColor: color }} />
      </Blinking>
    )}
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
