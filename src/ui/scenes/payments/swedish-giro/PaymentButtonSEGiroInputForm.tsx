import { useForm, useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { GiroSystemTypeSE } from '~/api/types/enums';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { Button } from '~/ui/components/buttons/Button';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useReceiverNameInput } from '~/ui/scenes/payments/internal/receiver-input/useReceiverNameInput';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { TypedGiroReceiver } from './GiroReceiverInput';
import { useGiroNumberField } from './giroNumberRules';
import { useCreditorName } from './useCreditorName';

const { BANKGIRO, PLUSGIRO } = GiroSystemTypeSE;
const subscription = { values: true };

const GiroTypeButtons = ({ selected }: { selected: GiroSystemTypeSE }) => {
  const labels = usePaymentLabels();
  const form = useForm<TypedGiroReceiver>('GiroTypeButtons');
  const { theme } = colorScheme.commonColors.payment.fg;
  const titles = [
    [BANKGIRO, labels.swedishBankgiroSubmitButtonTitle],
    [PLUSGIRO, labels.swedishPostgiroSubmitButtonTitle],
  ] as const;
  return (
    <View style={styles.types}>
      {titles.map(([giroType, title]) => (
        <Button
          key={giroType}
          title={title}
          type={giroType === selected ? 'submit' : 'normal'}
          size="small"
          colorTheme={theme}
          {...toAriaState({ selected: giroType === selected })}
          onPress={() => form.change('giroType', giroType)}
          style={styles.type}
        />
      ))}
    </View>
  );
};

/** The number, whom it belongs to, and a name under which the receiver is saved. */
export const PaymentButtonSEGiroInputForm = () => {
  const { externalInputSubmit, swedishGiroSystemTypeConfig } = usePaymentLabels();
  const form = useForm<TypedGiroReceiver>('PaymentButtonSEGiroInputForm');
  const { values } = useFormState<TypedGiroReceiver>({ subscription });
  const { giroType, giroNumber = '' } = values;
  const { nameField, saveSwitch } = useReceiverNameInput();
  const { mandatoryFieldConfig } = useGiroNumberField(giroType);
  const minLength =
    getValidationRuleLimit(mandatoryFieldConfig.validationRules, ValidationRuleType.MinLength) ?? 0;
  const { creditorName, isFetching } = useCreditorName(
    giroType,
    giroNumber.length >= minLength ? giroNumber : undefined,
  );
  const { payment } = colorScheme.commonColors;

  return (
    <KeyboardFormLayout
      submitButtonLabel={externalInputSubmit}
      onSubmitPress={form.submit}
      isSubmitDisabled={isFetching}
      loading={isFetching}
      colorPairBrandVariation={payment}
      barColor={payment.bg.variation3}
    >
      {swedishGiroSystemTypeConfig.options.length > 1 && <GiroTypeButtons selected={giroType} />}
      {nameField}
      <FieldTextInput
        id="giroNumber"
        mandatoryFieldConfig={mandatoryFieldConfig}
        keyboardType="number-pad"
        inputFilter={keepDigits}
        showCounter={false}
        informationText={creditorName}
        colorPairBrandVariation={payment}
        onSubmitEditing={() => form.submit()}
        autoFocus
      />
      {saveSwitch}
    </KeyboardFormLayout>
  );
};

const styles = StyleSheet.create({
  types: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginBottom: 20 },
  type: { width: 140 },
});
