import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Stencil } from '~/platform/stencil/Stencil';
import { toKeyShortcuts } from '~/ui/components/accessibility/toKeyShortcuts';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import keyShape from '../../../../assets/pictures/amount/delete-button-fill.png';

type Props = TouchableOpacityProps & { color?: string; backgroundColor?: string };

/** Takes back the last key of the app's own keyboard. */
export const DeleteKeyButton = ({
  color = colorScheme.foregroundColors.dark.color,
  backgroundColor = colorScheme.foregroundColors.dark.shade2,
  ...touchableProps
}: Props) => {
  const { generalLabels } = useLabelProvider();
  return (
    <TouchableOpacity
      {...touchableProps}
      {...toKeyShortcuts('Backspace')}
      accessibilityRole="button"
      accessibilityLabel={generalLabels.accessibilityKeyboardDeleteButton}
      activeOpacity={ACTIVE_OPACITY}
      hitSlop={15}
      style={styles.touchable}
    >
      <Stencil source={keyShape} style={[styles.shape, { tintColor: backgroundColor }]} />
      <Icon80 name="close" color={color} style={styles.cross} />
    </TouchableOpacity>
  );
};

const size = { width: 36, height: 28 };

const styles = StyleSheet.create({
  touchable: size,
  shape: { ...size, position: 'absolute' },
  cross: { position: 'absolute', left: 10, top: 4 },
});
