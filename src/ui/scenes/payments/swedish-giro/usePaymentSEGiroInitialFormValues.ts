import { useState } from 'react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { GiroSystemTypeSE } from '~/api/types/enums';
import type { BankDay } from '~/api/types/payments';
import { dateUtc } from '~/base/helpers/dates';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import { createInitialValues } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useDefaultCurrencyCode } from '~/ui/scenes/payments/internal/useDefaultCurrencyCode';
import { getNextBankDayFromDate, mapBankDays } from '~/ui/scenes/payments/shared/bankDays';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentSEGiroFormValues } from './PaymentSEGiroFormValues';

/** Giro payments are made from the next day on. */
const getFirstDate = (bankDays: readonly BankDay[]) => {
  const tomorrow = dateUtc(getBankDay()).add(1, 'day').toDate();
  return getNextBankDayFromDate(mapBankDays(bankDays).workingDays, tomorrow) ?? tomorrow;
};

export const usePaymentSEGiroInitialFormValues = (
  payload: PaymentPayload | undefined,
  bankDays: readonly BankDay[],
  amount: number,
) => {
  const currencyCode = useDefaultCurrencyCode();
  const [transferDate] = useState(() => getFirstDate(bankDays).toISOString());
  const values = createInitialValues<PaymentSEGiroFormValues>(
    { currencyCode, transferDate, giroType: GiroSystemTypeSE.BANKGIRO, amount },
    payload,
  );
  // With the hyphen that the bank may write, it would be no number that can be paid to.
  return { ...values, giroNumber: values.giroNumber && keepDigits(values.giroNumber) };
};
