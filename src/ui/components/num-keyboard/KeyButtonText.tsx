import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BUTTON_HEIGHT_SMALL } from '~/ui/components/buttons/Button';
import { ACTIVE_OPACITY, DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { NUM_KEY_HEIGHT } from './numKeyboardSizes';

type Props = {
  text?: string;
  testID?: string;
  color?: string;
  onPress?: () => unknown;
  disabled?: boolean;
};

/** The key that submits what was typed. */
export const KeyButtonText = ({
  text,
  testID,
  color = colorScheme.mutedColors.mute1.fg.color,
  onPress,
  disabled = false,
}: Props) => (
  <TouchableOpacity
    testID={testID}
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[styles.touchable, disabled && styles.disabled]}
  >
    <View style={[styles.pill, { borderColor: color }]}>
      <TextPlain
        text={text}
        testID={testID}
        color={color}
        fontSize={14}
        fontWeight="bold"
        numberOfLines={1}
        accessibilityRole={undefined}
        style={styles.text}
      />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touchable: { height: NUM_KEY_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: DISABLED_OPACITY },
  pill: {
    minWidth: 80,
    height: BUTTON_HEIGHT_SMALL,
    borderRadius: BUTTON_HEIGHT_SMALL / 2,
    borderWidth: 1,
    paddingHorizontal: 4,
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
