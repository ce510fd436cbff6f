import { useForm, useFormState } from 'react-final-form';
import { isForeignTransferReceiver } from '~/api/guards/receiverGuards';
import { type Receiver, ReceiverType } from '~/api/types/receivers';
import { FieldStandIn } from '~/ui/components/form/fields/FieldStandIn';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { clearFields } from '~/ui/scenes/payments/internal/clearFields';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { SavedReceiversWithHeading } from '~/ui/scenes/payments/receivers/SavedReceiversWithHeading';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import type { ForeignSubFormResult } from './ForeignSubFormPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from './foreignFormSections';
import {
  getForeignBankNameFormatted,
  getReceiverAccountInputFormValues,
  getReceiverValues,
} from './foreignReceiver';
import { PanelButtonSharedForeignReceiver } from './PanelButtonSharedForeignReceiver';
import type { ForeignPanelProps } from './PaymentSharedForeignPanelAccountFrom';
import { useGetForeignMandatoryValidatedFieldPv2 } from './useForeignMandatoryFields';
import { useForeignTakeOver } from './useForeignTakeOver';
import { useForeignTransferSubmitHandlerPv2 } from './useForeignTransferSubmitHandlerPv2';

const receiverFields = [
  'recipient_accountNumber',
  'recipient_bank_bicSwift',
  'receiverName',
  'receiverId',
  'recipient_name',
  'recipient_address',
  'recipient_countryCode',
  'recipient_bank_name',
  'recipient_bank_address',
  'recipient_bank_bankCode',
  'recipient_bank_countryCode',
  'messageToPayee',
  'ownText',
] as const;
const savedFields = [...receiverFields, 'costType'] as const;

const subscription = { values: true };

const useHeaderRows = (bankLine: string) => {
  const { accountToShort: label } = usePaymentLabels();
  const { recipient_accountNumber: value, receiverName } = useFormState<ForeignTransferFormValues>({
    subscription,
  }).values;
  if (!value) {
    return undefined;
  }
  return [
    { label, value: receiverName },
    { label: receiverName ? undefined : label, value, numeric: true },
    { value: bankLine, subtleValue: true },
  ];
};

/** Who gets the money: an account that is typed, or that of a saved receiver. */
export const PaymentSharedForeignPanelAccountTo = ({
  panel,
  isEnabled,
  payloadType,
  validation,
  onComplete,
}: ForeignPanelProps & { onComplete: () => void }) => {
  const labels = usePaymentLabels();
  const form = useForm<ForeignTransferFormValues>('PaymentSharedForeignPanelAccountTo');
  const { validateForeignTransferResponse } = validation;
  const getField = useGetForeignMandatoryValidatedFieldPv2(validateForeignTransferResponse);
  const takeOver = useForeignTakeOver(validation);
  const { foreignSubmitHandler } = useForeignTransferSubmitHandlerPv2({
    ...validation,
    errorScene: ForeignFormDescriptionKeys.ACCOUNT_NUMBER,
  });
  const bankLine = getForeignBankNameFormatted(validateForeignTransferResponse);

  const takeTyped = (result: ForeignSubFormResult) => {
    takeOver(receiverFields, result);
    onComplete();
  };

  const chooseReceiver = (receiver: Receiver) => {
    if (!isForeignTransferReceiver(receiver)) {
      return;
    }
    const values = getReceiverValues(receiver, form.getState().values);
    void foreignSubmitHandler({
      values,
      form,
      onAnswered: ({ result }, automaticallyChangedDate) => {
        // Who was saved without the code of their bank is at one that has none.
        const formValues = getReceiverAccountInputFormValues(result, values, true);
        if (formValues) {
          takeOver(savedFields, {
            formValues,
            validateForeignTransferResponse: result,
            automaticallyChangedDate,
          });
          onComplete();
        }
      },
    });
  };

  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={useHeaderRows(bankLine)}
      color={colorScheme.commonColors.payment.bg.variation2}
    >
      <FieldStandIn
        id="recipient_accountNumber"
        mandatoryFieldConfig={getField('recipient.accountNumber')}
      />
      {payloadType !== PaymentPayloadType.EDIT_FUTURE && (
        <>
          <PaymentPanelTitle title={labels.accountTo} />
          <PanelButtonSharedForeignReceiver
            validation={validation}
            bankName={bankLine}
            onChange={takeTyped}
          />
          <SavedReceiversWithHeading
            receiverType={ReceiverType.FOREIGN_TRANSFER}
            isSavedReceiver={false}
            onReceiverSelected={chooseReceiver}
            onHeldReceiverDeleted={() => clearFields(form, receiverFields)}
          />
        </>
      )}
    </PaymentPanel>
  );
};
