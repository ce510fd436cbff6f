import { useState } from 'react';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { GiroTypeDK } from '~/api/types/enums';
import type { BankDay } from '~/api/types/payments';
import { createInitialValues } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { useDefaultCurrencyCode } from '~/ui/scenes/payments/internal/useDefaultCurrencyCode';
import { getNextBankDayFromDate, mapBankDays } from '~/ui/scenes/payments/shared/bankDays';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import type { PaymentDKGiroFormValues } from './PaymentDKGiroFormValues';

export const usePaymentDKGiroInitialFormValues = (
  payload: PaymentPayload | undefined,
  bankDays: readonly BankDay[],
  amount: number,
) => {
  const currencyCode = useDefaultCurrencyCode();
  const [transferDate] = useState(
    () => getNextBankDayFromDate(mapBankDays(bankDays).workingDays) ?? getBankDay(),
  );
  return createInitialValues<PaymentDKGiroFormValues>(
    { currencyCode, transferDate, giroType: GiroTypeDK.type71, amount },
    payload,
  );
};
