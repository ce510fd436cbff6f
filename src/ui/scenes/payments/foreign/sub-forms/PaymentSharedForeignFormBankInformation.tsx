import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { ForeignSubFormPayload } from '../ForeignSubFormPayload';
import { ForeignFormDescriptionKeys } from '../foreignFormSections';
import { ForeignInformationForm } from './ForeignInformationForm';

const fields = [
  { id: 'recipient_bank_name', configKey: 'recipient.bank.name' },
  { id: 'recipient_bank_address[0]', configKey: 'recipient.bank.address' },
  { id: 'recipient_bank_address[1]', configKey: 'recipient.bank.address1' },
  { id: 'recipient_bank_address[2]', configKey: 'recipient.bank.address2' },
];

/** The receiver's bank. Some countries have codes for theirs. */
export const PaymentSharedForeignFormBankInformation = (payload: ForeignSubFormPayload) => {
  const { foreignBankInformationSceneTitle } = usePaymentLabels();
  const { isEnabled, codeConstantPart } = payload.validateForeignTransferResponse.rules.bankCode;
  const bankCode = {
    id: 'recipient_bank_bankCode',
    configKey: 'recipient.bank.bankCode',
    prefix: codeConstantPart,
  };
  return (
    <ForeignInformationForm
      {...payload}
      errorScene={ForeignFormDescriptionKeys.RECIPIENT_BANK}
      title={foreignBankInformationSceneTitle}
      fields={isEnabled ? [bankCode, ...fields] : fields}
    />
  );
};
