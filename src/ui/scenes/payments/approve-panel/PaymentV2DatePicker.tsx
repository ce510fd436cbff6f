import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-final-form';
import type { DateString } from '~/api/types/dates';
import { type BankDay, MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { type DateValue, toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type {
  PaymentSpeedOption,
  PaymentSpeedOptionFilter,
} from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { useBankDaysDatePickerOptions } from '~/ui/scenes/payments/internal/useBankDaysDatePickerOptions';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentSpeedOptions } from '~/ui/scenes/payments/internal/usePaymentSpeedOptions';
import { findNextAvailableBankDay } from '~/ui/scenes/payments/shared/speedOptionDates';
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

const DATE_FIELD = 'transferDate';
const SPEED_FIELD = 'moneyTransferPaymentSpeed';
const speedFieldConfig = { label: '', validationRules: [] };

/** A speed that the payment can't have any more would be sent, and charged, without being shown. */
const useAllowedSpeed = (options: readonly PaymentSpeedOption[]) => {
  const { value: speed, change } = useFormField<MoneyTransferPaymentSpeedType>(SPEED_FIELD);
  const isRefused = speed !== undefined && !options.some(({ type }) => type === speed);
  const takeNormalSpeed = useEffectEvent(() => change(MoneyTransferPaymentSpeedType.NORMAL));
  useEffect(() => {
    if (isRefused) {
      takeNormalSpeed();
    }
  }, [isRefused]);
};

/** A day that was chosen for a transfer between own accounts may not do for another receiver. */
const useAllowedDay = (internalTransfer: boolean, disabledDays: readonly DateString[]) => {
  const form = useForm<{ [DATE_FIELD]?: DateValue }>('useAllowedDay');
  const wasInternal = useRef(internalTransfer);
  const takeBankDay = useEffectEvent(() => {
    const day = form.getState().values[DATE_FIELD];
    if (wasInternal.current && day && disabledDays.includes(toDateTimeString(day))) {
      form.change(DATE_FIELD, findNextAvailableBankDay(disabledDays, day));
    }
    wasInternal.current = internalTransfer;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another receiver moves the day
  useEffect(() => takeBankDay(), [internalTransfer]);
};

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
  const disabledBankDays = ignoreBankDays ? [] : disabledDays;
  useAllowedDay(internalTransfer, disabledBankDays);
  const paymentSpeedConfig = usePaymentSpeedOptions(paymentSpeedOptionFilter);
  useAllowedSpeed(paymentSpeedConfig.options);
  return (
    <PaymentDatePickerBoxInputField
      idDate={DATE_FIELD}
      idMoneyTransferPaymentSpeed={SPEED_FIELD}
      titleIcon="calendarStroke"
      mandatoryFieldConfigDate={getMandatoryField(paymentApproveMandatoryFields, 'transferDate')}
      mandatoryFieldConfigMoneyTransferPaymentSpeed={speedFieldConfig}
      disabledBankDays={disabledBankDays}
      maxDate={maxDate}
      paymentSpeedConfig={paymentSpeedConfig}
      internalTransfer={internalTransfer}
      speedOptionLabels={labels.speedOptionLabels}
      speedOptionListRowTitle={labels.speedOptionListRowTitle}
      paymentDatePickerSceneTitle={labels.paymentDatePickerSceneTitle}
    />
  );
};
