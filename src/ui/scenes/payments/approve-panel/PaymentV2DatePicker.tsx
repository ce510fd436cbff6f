import type { BankDay } from '~/api/types/payments';
import { assertExists } from '~/base/assertExists';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import type { PaymentSpeedOptionFilter } from '~/ui/scenes/payments/shared/paymentSpeedOptions';
import { useBankDaysDatePickerOptions } from '~/ui/scenes/payments/shared/useBankDaysDatePickerOptions';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import { usePaymentSpeedOptions } from '~/ui/scenes/payments/shared/usePaymentSpeedOptions';
import { PaymentDatePickerBoxInputField } from './PaymentDatePickerBoxInputField';

type Props = {
  paymentApproveMandatoryFields: MandatoryFormFields;
  /** Between own accounts money moves on all days. */
  internalTransfer: boolean;
  bankDays: readonly BankDay[];
  /** Offers all days until the last that is known. */
  ignoreBankDays?: boolean;
  paymentSpeedOptionFilter?: PaymentSpeedOptionFilter;
};

const speedFieldConfig = { label: '', validationRules: [] };

/** When a payment is made, and how fast. */
export const PaymentV2DatePicker = ({
  paymentApproveMandatoryFields,
  internalTransfer,
  bankDays,
  ignoreBankDays = false,
  paymentSpeedOptionFilter,
}: Props) => {
  const labels = usePaymentLabels();
  const { disabledDays, maxDate } = useBankDaysDatePickerOptions(bankDays, internalTransfer);
  const paymentSpeedConfig = usePaymentSpeedOptions(paymentSpeedOptionFilter);
  return (
    <PaymentDatePickerBoxInputField
      idDate="transferDate"
      idMoneyTransferPaymentSpeed="moneyTransferPaymentSpeed"
      titleIcon="calendarStroke"
      mandatoryFieldConfigDate={assertExists(paymentApproveMandatoryFields.transferDate)}
      mandatoryFieldConfigMoneyTransferPaymentSpeed={speedFieldConfig}
      disabledBankDays={ignoreBankDays ? [] : disabledDays}
      maxDate={maxDate}
      paymentSpeedConfig={paymentSpeedConfig}
      internalTransfer={internalTransfer}
      speedOptionLabels={labels.speedOptionLabels}
      speedOptionListRowTitle={labels.speedOptionListRowTitle}
      paymentDatePickerSceneTitle={labels.paymentDatePickerSceneTitle}
    />
  );
};
