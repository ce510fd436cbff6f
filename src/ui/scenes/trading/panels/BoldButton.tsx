import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ACTIVE_OPACITY, DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const HEIGHT = 60;

type Props = TouchableOpacityProps & { title: string; colorPair?: ColorPair };

/** Ends an order that is filled in. */
export const BoldButton = ({
  title,
  disabled = false,
  colorPair = colorScheme.actionColors.action,
  onPress,
  ...touchableProps
}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    {...touchableProps}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[
      styles.button,
      { backgroundColor: colorPair.bg.color, opacity: disabled ? DISABLED_OPACITY : 1 },
    ]}
  >
    <TextPlain
      text={title}
      fontWeight="bold"
      color={colorPair.fg.color}
      accessibilityRole={undefined}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
