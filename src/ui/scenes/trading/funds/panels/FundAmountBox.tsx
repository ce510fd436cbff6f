import { StyleSheet, TouchableOpacity } from 'react-native';
import { ACTIVE_OPACITY, DISABLED_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { getStandardNumericKeyboardColorConfig } from '~/ui/components/form/numeric-keyboard/getStandardNumericKeyboardColorConfig';
import {
  type NumericKeyboardOptions,
  useNumericKeyboard,
} from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  label: string;
  text?: string;
  /** Of the keyboard that a press opens. */
  keyboard: NumericKeyboardOptions;
  onSubmit: (value: number) => void;
  disabled: boolean;
  hasError?: boolean;
  width?: number;
};

/** A number of a trade, typed on a keyboard of its own. */
export const FundAmountBox = ({
  label,
  text,
  keyboard,
  onSubmit,
  disabled,
  hasError = false,
  width,
}: Props) => {
  const { investment } = colorScheme.commonColors;
  const { color } = investment.fg;
  const { openNumericKeyboard } = useNumericKeyboard(
    getStandardNumericKeyboardColorConfig(investment),
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      disabled={disabled}
      onPress={() => {
        // Not awaited by the press: a customer who leaves the keyboard gives no answer.
        void openNumericKeyboard({ maximumFractionDigits: 2, ...keyboard }).then(onSubmit);
      }}
      style={[
        styles.box,
        { backgroundColor: investment.bg.color },
        width ? { width } : styles.wide,
        disabled && styles.disabled,
      ]}
    >
      <TextPlain text={label} fontSize={13} color={color} accessibilityRole={undefined} />
      <TextPlain
        text={text}
        fontSize={18}
        fontWeight="black"
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        accessibilityRole={undefined}
      />
      {hasError && <Icon80 name="warning" size="small" color={color} style={styles.warning} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: { height: 80, borderRadius: 10, alignItems: 'center', justifyContent: 'center', gap: 4 },
  wide: { flex: 1 },
  disabled: { opacity: DISABLED_OPACITY_SUBTLE },
  warning: { position: 'absolute', top: 8, left: 8 },
});
