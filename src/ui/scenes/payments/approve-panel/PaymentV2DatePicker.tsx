import { useEffect, useEffectEvent } from 'react';
import { type BankDay, MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { assertExists } from '~/base/assertExists';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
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

const SPEED_FIELD = 'moneyTransferPaymentSpeed';
const speedFieldConfig = { label: '', validationRules: [] };

/** A speed that the payment can't have any more would be sent, and charged, without being shown. */
const useAllowedSpeed = (isAllowed: PaymentSpeedOptionFilter = () => true) => {
  const { value: speed, change } = useFormField<MoneyTransferPaymentSpeedType>(SPEED_FIELD);
  const isRefused = speed !== undefined && !isAllowed({ type: speed });
  const takeNormalSpeed = useEffectEvent(() => change(MoneyTransferPaymentSpeedType.NORMAL));
  useEffect(() => {
    if (isRefused) {
      takeNormalSpeed();
    }
  }, [isRefused]);
};

/** When a payment is made, and how fast. */
export const PaymentV2DatePicker = ({
  paymentApproveMandatoryFields,
  internalTransfer,
  bankDays,
  ignoreBankDays = false,
  paymentSpeedOptionFilter,
}: Props) => {
  useAllowedSpeed(paymentSpeedOptionFilter);
  const labels = usePaymentLabels();
  const { disabledDays, maxDate } = useBankDaysDatePickerOptions(bankDays, internalTransfer);
  const paymentSpeedConfig = usePaymentSpeedOptions(paymentSpeedOptionFilter);
  return (
    <PaymentDatePickerBoxInputField
      idDate="transferDate"
      idMoneyTransferPaymentSpeed={SPEED_FIELD}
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
