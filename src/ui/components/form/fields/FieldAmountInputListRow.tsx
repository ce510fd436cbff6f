import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useRuledField } from '../adapter/useRuledField';
import { BoxInput, type BoxInputProps } from '../box-inputs/BoxInput';
import {
  type NumericKeyboardColorConfig,
  type NumericKeyboardOptions,
  useNumericKeyboard,
} from '../numeric-keyboard/useNumericKeyboard';
import { getNumberRules } from '../validation/getValidationRuleValue';

type KeyboardProps = Pick<
  NumericKeyboardOptions,
  'maximumFractionDigits' | 'minValue' | 'maxValue' | 'signToggleKeyEnabled'
>;

type Props = Omit<BoxInputProps, 'title' | 'value' | 'error' | 'required' | 'onPress'> &
  KeyboardProps & {
    id: string;
    mandatoryFieldConfig: MandatoryFieldConfig;
    /** Numbers of something else than money have none. */
    currencyCode?: string;
    keyboardNote?: string;
    keyboardColorConfig?: NumericKeyboardColorConfig;
  };

/** An amount of the surrounding form, typed on the numeric keyboard. */
export const FieldAmountInputListRow = ({
  id,
  mandatoryFieldConfig: { label, validationRules },
  currencyCode,
  maximumFractionDigits,
  minValue,
  maxValue,
  signToggleKeyEnabled,
  keyboardNote,
  keyboardColorConfig,
  ...boxProps
}: Props) => {
  const { formatCurrency, formatNumber } = useIntl();
  const { openNumericKeyboard } = useNumericKeyboard(keyboardColorConfig);
  const field = useRuledField<number>(id, getNumberRules(validationRules), {
    isTypedElsewhere: true,
  });

  const format = (amount: number) =>
    currencyCode
      ? formatCurrency(amount, currencyCode, {
          showCurrencyDisplay: true,
          intl: { maximumFractionDigits },
        })
      : formatNumber({ value: amount, formatOptions: { maximumFractionDigits } });

  const typeAmount = async () => {
    const amount = await openNumericKeyboard({
      value: field.value,
      label,
      maximumFractionDigits,
      currencyCode,
      showCurrencySymbol: Boolean(currencyCode),
      note: keyboardNote,
      signToggleKeyEnabled,
      minValue,
      maxValue,
    });
    field.change(amount);
  };

  return (
    <BoxInput
      {...boxProps}
      title={label}
      value={field.value ? format(field.value) : ''}
      required={field.isRequired}
      error={field.errorMessage}
      onPress={typeAmount}
    />
  );
};
