import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY, DISABLED_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getStandardNumericKeyboardColorConfig } from '../numeric-keyboard/getStandardNumericKeyboardColorConfig';
import { useNumericKeyboard } from '../numeric-keyboard/useNumericKeyboard';
import { BoldInputStepper, type BoldInputStepperColors } from './BoldInputStepper';
import { BoldValue } from './BoldValue';
import { parseValue, stepDown, stepUp } from './numericSteps';

type Props = BoldInputStepperColors & {
  value?: number | string;
  onChange: (value: number) => void;
  formatValue?: (value: number) => string;
  label?: string;
  /** Of label and note. */
  labelColor?: string;
  color?: string;
  step?: number;
  min?: number;
  max?: number;
  maximumFractionDigits?: number;
  /** Of the keyboard. */
  colorPair?: ColorPairBrandVariation;
  note?: string;
  currencyCode?: string;
  hideButtons?: boolean;
  disabled?: boolean;
};

const getTopPadding = (label?: string, note?: string) => {
  if (label) {
    return 0;
  }
  return note ? 13 : 14;
};

/** A large number, changed in steps or typed on the numeric keyboard. */
export const BoldInputNumeric = ({
  value,
  onChange,
  formatValue = String,
  label,
  labelColor = colorScheme.foregroundColors.dark.color,
  color = colorScheme.foregroundColors.dark.color,
  step = 1,
  min,
  max,
  maximumFractionDigits = 0,
  colorPair = colorScheme.commonColors.prime,
  note,
  currencyCode,
  hideButtons = false,
  disabled = false,
  ...stepperColors
}: Props) => {
  const { openNumericKeyboard } = useNumericKeyboard(
    getStandardNumericKeyboardColorConfig(colorPair),
  );
  const current = parseValue(value);
  const bounds = { step, min, max };

  // Not awaited by the press: a customer who leaves the keyboard gives no answer.
  const typeValue = () => {
    void openNumericKeyboard({
      value: current,
      label,
      maximumFractionDigits,
      note,
      minValue: min,
      maxValue: max,
      currencyCode,
      showCurrencySymbol: Boolean(currencyCode),
    }).then(onChange);
  };

  return (
    <View style={disabled && styles.disabled}>
      <BoldInputStepper
        {...stepperColors}
        color={color}
        leftIconName="minus"
        rightIconName="plus"
        leftAccessibilityLabel={`−${step}`}
        rightAccessibilityLabel={`+${step}`}
        onLeftPress={() => onChange(stepDown(current, bounds))}
        onRightPress={() => onChange(stepUp(current, bounds))}
        disabledLeft={min !== undefined && current <= min}
        disabledRight={max !== undefined && current >= max}
        hideButtons={hideButtons}
      >
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={ACTIVE_OPACITY}
          disabled={disabled}
          onPress={typeValue}
          style={styles.value}
        >
          <View style={[styles.label, { paddingTop: getTopPadding(label, note) }]}>
            {label ? (
              <TextPlain
                text={label}
                fontSize={13}
                color={labelColor}
                accessibilityRole={undefined}
                style={styles.labelText}
              />
            ) : null}
          </View>
          <BoldValue text={formatValue(current)} label={label} color={color} />
          {note ? (
            <TextPlain
              text={note}
              fontSize={13}
              color={labelColor}
              numberOfLines={1}
              adjustsFontSizeToFit
              accessibilityRole={undefined}
              style={styles.note}
            />
          ) : null}
        </TouchableOpacity>
      </BoldInputStepper>
    </View>
  );
};

const styles = StyleSheet.create({
  disabled: { opacity: DISABLED_OPACITY_SUBTLE },
  value: { flex: 1, paddingTop: 10 },
  label: { alignItems: 'center' },
  labelText: { marginBottom: 2 },
  note: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 6,
    marginBottom: 2,
    textAlign: 'center',
  },
});
