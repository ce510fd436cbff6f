import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  /** The badge. */
  children: ReactNode;
  title?: string;
  onPress?: () => unknown;
  /** Of the title. */
  color?: string;
  disabled?: boolean;
};

/** A badge to press, with its title below. */
export const BadgeButton = ({ children, title, onPress, color, disabled = false }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY_SUBTLE}
    disabled={disabled}
    onPress={useSinglePress(onPress)}
    style={[styles.button, disabled && styles.disabled]}
  >
    {children}
    {title ? (
      <TextPlain
        text={title}
        fontSize={13}
        color={color}
        accessibilityRole={undefined}
        style={styles.title}
      />
    ) : null}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { marginHorizontal: 10, alignItems: 'center' },
  disabled: { opacity: 0.5 },
  title: { marginTop: 10, textAlign: 'center' },
});
