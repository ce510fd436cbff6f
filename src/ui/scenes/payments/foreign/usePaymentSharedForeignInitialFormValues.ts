import { useState } from 'react';
import { defaultForeignTransferDaysPayload } from '~/api/queries/payments/useForeignTransferDays';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { createInitialValues } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useDefaultCurrencyCode } from '~/ui/scenes/payments/internal/useDefaultCurrencyCode';
import { useFetchAndMapForeignTransferDays } from '~/ui/scenes/payments/internal/useFetchAndMapForeignTransferDays';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

const getOfferedDefaults = ({
  options: { transferPriority, costType },
  foreignTransfer,
}: ValidateForeignTransferResponse): Partial<ForeignTransferFormValues> => ({
  transferPriority: (
    transferPriority.find(({ value }) => value === foreignTransfer.transferPriority) ??
    transferPriority[0]
  )?.value,
  costType: (costType.find(({ isDefault }) => isDefault) ?? costType[0])?.value,
});

/** What the form starts with. The bank's first answer tells the most of it. */
export const usePaymentSharedForeignInitialFormValues = (
  payload: PaymentPayload | undefined,
  response: ValidateForeignTransferResponse | undefined,
  amount: number,
): ForeignTransferFormValues => {
  // At midnight a form in use must not lose its days. Their failure is reported by the scene around it.
  const [daysWindow] = useState(defaultForeignTransferDaysPayload);
  const { data: days } = useFetchAndMapForeignTransferDays(daysWindow);
  const currencyCode = useDefaultCurrencyCode();
  const offered = response && days && getOfferedDefaults(response);
  const values = createInitialValues<ForeignTransferFormValues>(
    { currencyCode, amount, ...(offered && { transferDate: days.enabledDays[0], ...offered }) },
    payload,
  );
  // Of a payment that was made elsewhere, the bank can leave it out. It has a speed all the same, and a fee.
  return { ...values, transferPriority: values.transferPriority ?? offered?.transferPriority };
};
