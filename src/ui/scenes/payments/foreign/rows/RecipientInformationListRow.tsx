import { useFormState } from 'react-final-form';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentSharedForeignFormSceneConsumer } from '../ForeignSubFormPayload';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { findLabel } from '../foreignOptions';
import { useForeignSubForm } from '../useForeignSubForm';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useForeignSectionState } from './useForeignSectionState';

const subscription = { values: true };

export const RecipientInformationListRow = ({
  payloadType,
  validation,
  panelValidationCheck,
}: ForeignRowProps) => {
  const { foreignRecipient, foreignCountries } = usePaymentLabels();
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const edit = useForeignSubForm(validation, panelValidationCheck);
  const section = useForeignSectionState(
    validation.validateForeignTransferResponse,
    ForeignFormDescriptionKeys.RECIPIENT,
  );
  return (
    <BoxInput
      {...getForeignBoxStyle()}
      {...section}
      title={foreignRecipient}
      titleIcon="profile"
      value={[
        values.recipient_name,
        ...(values.recipient_address ?? []),
        findLabel(foreignCountries, values.recipient_countryCode),
      ]}
      disabled={payloadType === PaymentPayloadType.EDIT_FUTURE}
      onPress={() =>
        edit(PaymentSharedForeignFormSceneConsumer.RECEIVER_INFORMATION, [
          'recipient_name',
          'recipient_address',
          'recipient_countryCode',
        ])
      }
    />
  );
};
