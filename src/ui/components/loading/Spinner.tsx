import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VectorAnimation } from '~/platform/vectorAnimation/VectorAnimation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';

/** That of the texts around the spinner. */
export type SpinnerColorTheme = 'light' | 'dark';
type SpinnerSize = 'medium' | 'small';

const sizes = { medium: 50, small: 30 } as const;

export type SpinnerProps = {
  type?: SpinnerAnimations;
  colorTheme?: SpinnerColorTheme;
  size?: SpinnerSize;
  style?: StyleProp<ViewStyle>;
};

export const Spinner = ({
  type = SpinnerAnimations.PENDUL,
  colorTheme = 'dark',
  size = 'medium',
  style,
}: SpinnerProps) => (
  <View style={[{ width: sizes[size], height: sizes[size] }, style]}>
    <VectorAnimation
      source={colorScheme.animations.spinners[type][colorTheme]}
      style={{ width: '100%', height: '100%' }}
    />
  </View>
);
