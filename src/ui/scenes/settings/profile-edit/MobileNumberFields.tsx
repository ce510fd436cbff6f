import { StyleSheet, View } from 'react-native';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { InputLabelEntity } from '~/ui/components/form/text-input/InputLabelEntity';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import type { InputRef } from '~/ui/components/form/text-input/TextInputView';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  countryPrefix: MandatoryFieldConfig;
  mobileNumber: MandatoryFieldConfig;
  numberRef: InputRef;
};

/** The calling code and the number, on one line. */
export const MobileNumberFields = ({ countryPrefix, mobileNumber, numberRef }: Props) => {
  const { formatPhoneNumber } = useIntl();
  const { getValue } = useFormValues();
  const formatNumber = (number: string) =>
    formatPhoneNumber({ number, countryPrefix: String(getValue('countryPrefix') ?? '') });
  return (
    <View style={styles.fields}>
      <InputLabelEntity label={mobileNumber.label} />
      <View style={styles.line}>
        <TextPlain text="+" style={styles.plus} />
        <FieldTextInput
          id="countryPrefix"
          mandatoryFieldConfig={countryPrefix}
          keyboardType="phone-pad"
          // Its "+" stands before the field.
          inputFilter={keepDigits}
          maxLength={getValidationRuleLimit(
            countryPrefix.validationRules,
            ValidationRuleType.MaxLength,
          )}
          textAlign="center"
          simpleInput
          smallInputPadding
          showLabel={false}
          showClearButton={false}
          showCounter={false}
          hideErrorMessage
          style={styles.prefix}
        />
        <FieldTextInput
          id="mobileNumber"
          mandatoryFieldConfig={mobileNumber}
          keyboardType="phone-pad"
          inputRef={numberRef}
          formatInactiveValue={formatNumber}
          simpleInput
          showLabel={false}
          autoFocus
          style={styles.number}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { paddingHorizontal: 20 },
  line: { flexDirection: 'row' },
  plus: { width: 20, height: 48, lineHeight: 48 },
  prefix: { flex: 1, marginRight: 10 },
  number: { flex: 4 },
});
