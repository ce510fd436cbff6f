import { useState } from 'react';
import { type BankDay, MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import { createInitialValues } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { getBankDaysDatePickerOptions } from '~/ui/scenes/payments/internal/useBankDaysDatePickerOptions';
import { useDefaultCurrencyCode } from '~/ui/scenes/payments/internal/useDefaultCurrencyCode';
import { usePaymentSpeedOptions } from '~/ui/scenes/payments/internal/usePaymentSpeedOptions';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { initialTranferDateForPaymentSpeedOption } from '~/ui/scenes/payments/shared/speedOptionDates';

const getInitialDates = (bankDays: readonly BankDay[], speed: MoneyTransferPaymentSpeedType) => {
  const getFirstDate = (isInternal: boolean) =>
    initialTranferDateForPaymentSpeedOption(
      getBankDaysDatePickerOptions(bankDays, isInternal).disabledDays,
      speed,
    );
  return { internal: getFirstDate(true), external: getFirstDate(false) };
};

/** What a transfer starts with; money moves between own accounts on all days, at one speed. */
export const usePaymentSharedDomesticInitialFormValues = (
  payload: PaymentPayload | undefined,
  internalTransfer: boolean,
  bankDays: readonly BankDay[],
  amount: number,
): DomesticTransferFormValues => {
  const { defaultType } = usePaymentSpeedOptions();
  const currencyCode = useDefaultCurrencyCode();
  // A date that differed with each drawing would count as changed by the customer.
  const [dates] = useState(() => getInitialDates(bankDays, defaultType));
  return createInitialValues(
    {
      currencyCode,
      amount,
      transferDate: internalTransfer ? dates.internal : dates.external,
      moneyTransferPaymentSpeed: internalTransfer
        ? MoneyTransferPaymentSpeedType.NORMAL
        : defaultType,
    },
    payload,
  );
};
