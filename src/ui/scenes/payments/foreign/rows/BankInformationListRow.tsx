import { useFormState } from 'react-final-form';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentSharedForeignFormSceneConsumer } from '../ForeignSubFormPayload';
import type { ForeignTransferFormValues } from '../ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { formatBankCode, isBankUnknown } from '../foreignReceiver';
import { useForeignSubForm } from '../useForeignSubForm';
import type { ForeignRowProps } from './ForeignRowProps';
import { getForeignBoxStyle } from './foreignBoxStyle';
import { useClearedWhile } from './useClearedWhile';
import { useForeignSectionState } from './useForeignSectionState';

const fields = [
  'recipient_bank_bankCode',
  'recipient_bank_name',
  'recipient_bank_address',
] as const;

const subscription = { values: true };

/** The receiver's bank, where neither the account number nor a code tells it. */
export const BankInformationListRow = ({
  payloadType,
  validation,
  panelValidationCheck,
}: ForeignRowProps) => {
  const { validateForeignTransferResponse: response } = validation;
  const { foreignRecipientBank } = usePaymentLabels();
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const edit = useForeignSubForm(validation, panelValidationCheck);
  const section = useForeignSectionState(response, ForeignFormDescriptionKeys.RECIPIENT_BANK);
  const isAsked = isBankUnknown(response);

  useClearedWhile(!isAsked || !response.rules.bankCode.isEnabled, 'recipient_bank_bankCode');
  useClearedWhile(!isAsked, 'recipient_bank_name');
  useClearedWhile(!isAsked, 'recipient_bank_address');

  return isAsked ? (
    <BoxInput
      {...getForeignBoxStyle()}
      {...section}
      title={foreignRecipientBank}
      titleIcon="company"
      value={[
        formatBankCode(values.recipient_bank_bankCode, response),
        values.recipient_bank_name,
        ...(values.recipient_bank_address ?? []),
      ]}
      disabled={payloadType === PaymentPayloadType.EDIT_FUTURE}
      onPress={() => edit(PaymentSharedForeignFormSceneConsumer.BANK_INFORMATION, fields)}
    />
  ) : null;
};
