import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { BoxGroup } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInputSwitch } from '~/ui/components/form/box-inputs/BoxInputSwitch';
import { AmountLimitBoxInputField } from '~/ui/scenes/payment-agreements/shared/AmountLimitBoxInputField';
import { usePaymentAgreementAvtaleGiroMandatoryFormFields } from '~/ui/scenes/payment-agreements/shared/usePaymentAgreementAvtaleGiroMandatoryFormFields';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = {
  addToGiroPaymentService: boolean;
  onValueChange: (addToGiroPaymentService: boolean) => void;
  disabled?: boolean;
};

/** Lets the receiver collect its bills from now on, up to a limit if the customer sets one. */
export const PaymentV2AddToGiroPaymentServiceSwitch = ({
  addToGiroPaymentService,
  onValueChange,
  disabled = false,
}: Props) => {
  const labels = usePaymentLabels();
  const fields = usePaymentAgreementAvtaleGiroMandatoryFormFields();
  return (
    <BoxGroup>
      <BoxInputSwitch
        title={labels.addToGiroPaymentServiceSwitchLabel}
        titleIcon="eFaktura"
        accessibilityLabel={labels.accessibilityAddToGiroPaymentServiceSwitchLabel}
        value={addToGiroPaymentService}
        onValueChange={() => onValueChange(!addToGiroPaymentService)}
        disabled={disabled}
      />
      {addToGiroPaymentService && (
        <AmountLimitBoxInputField
          mandatoryFormField={getMandatoryField(fields, 'amountLimit')}
          withIcon
        />
      )}
    </BoxGroup>
  );
};
