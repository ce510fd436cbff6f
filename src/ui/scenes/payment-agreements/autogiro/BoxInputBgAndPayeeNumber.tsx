import { useForm } from 'react-final-form';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { formatSwedishBankGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';

type Props = { bgMandatoryFormField: MandatoryFieldConfig; disabled: boolean };

/** The creditor, by its Bankgiro number, and the number by which it knows the customer. */
export const BoxInputBgAndPayeeNumber = ({ bgMandatoryFormField, disabled }: Props) => {
  const { label, validationRules } = bgMandatoryFormField;
  const form = useForm('BoxInputBgAndPayeeNumber');
  const { navigateRequest } = useAppNavigation();
  const { value: bgNumber, isRequired } = useRuledField<string>('bgNumber', validationRules, {
    isActive: !disabled,
  });
  const typeNumber = () =>
    navigateRequest(
      MutedSceneProcedures.paymentAgreementAutoGiroBGNumberScene(
        {
          bgNumber,
          onSubmit: (newBgNumber, payeeNumber) =>
            form.batch(() => {
              form.change('bgNumber', newBgNumber);
              // That of an earlier creditor means nothing to this one.
              form.change('payeeNumber', payeeNumber);
            }),
        },
        label,
      ),
    );
  return (
    <BoxInput
      title={label}
      value={bgNumber ? formatSwedishBankGiroNumber(bgNumber) : undefined}
      required={isRequired}
      disabled={disabled}
      onPress={typeNumber}
    />
  );
};
