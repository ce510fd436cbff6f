import { FieldSelectInput } from '~/ui/components/form/select-input/FieldSelectInput';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { ForeignSubFormPayload } from '../ForeignSubFormPayload';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { getAvailableCountries } from '../foreignOptions';
import { useGetForeignMandatoryValidatedFieldPv2 } from '../useForeignMandatoryFields';
import { ForeignInformationForm } from './ForeignInformationForm';

const fields = [
  { id: 'recipient_name', configKey: 'recipient.name' },
  { id: 'recipient_address[0]', configKey: 'recipient.address' },
  { id: 'recipient_address[1]', configKey: 'recipient.address1' },
  { id: 'recipient_address[2]', configKey: 'recipient.address2' },
];

/** Who gets the money, and where they live. */
export const PaymentSharedForeignFormRecipientInformation = (payload: ForeignSubFormPayload) => {
  const { validateForeignTransferResponse: response } = payload;
  const { foreignRecipientInformationLabel, foreignCountries } = usePaymentLabels();
  const countryField = useGetForeignMandatoryValidatedFieldPv2(response)('recipient.countryCode');
  return (
    <ForeignInformationForm
      {...payload}
      errorScene={ForeignFormDescriptionKeys.RECIPIENT}
      title={foreignRecipientInformationLabel}
      fields={fields}
    >
      <FieldSelectInput
        id="recipient_countryCode"
        mandatoryFieldConfig={countryField}
        sceneTitle={countryField.label}
        options={getAvailableCountries(response, foreignCountries)}
        colorPairBrandVariation={colorScheme.commonColors.payment}
      />
    </ForeignInformationForm>
  );
};
