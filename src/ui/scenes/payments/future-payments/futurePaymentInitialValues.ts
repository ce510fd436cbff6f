import {
  isFutureAvtalegiroPaymentDetails,
  isFutureGiroPaymentDetails,
  isFutureScheduledPaymentDetails,
} from '~/api/guards/futurePaymentGuards';
import { useFuturePaymentDetails } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import type { TarnAccount } from '~/api/types/accounts';
import type { FutureScheduledPaymentDetails } from '~/api/types/futurePayments';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { toAvtaleGiroFormValues, toGiroPaymentFormValues } from './futurePaymentFormValues';

type Form<FormValues> = { data: FormValues; currencyCode: string };

/** What a form starts with; nothing for a payment of another kind. */
const useInitialValues = <FormValues>(
  futurePaymentCombinedKey: string,
  toForm: (
    details: FutureScheduledPaymentDetails,
    accounts: readonly TarnAccount[],
  ) => Form<FormValues> | undefined,
) => {
  const { data, isLoading, error } = useFuturePaymentDetails({ futurePaymentCombinedKey });
  const { accounts, isLoading: areAccountsLoading } = useDebitAllowedAccounts();
  const isReady = data && isFutureScheduledPaymentDetails(data) && !areAccountsLoading;
  const form = isReady ? toForm(data.scheduledPaymentDetails, accounts) : undefined;
  return {
    data: form?.data,
    currencyCode: form?.currencyCode,
    isLoading: isLoading || areAccountsLoading,
    error: data ? undefined : error,
  };
};

export const useFutureAvtalegiroFormInitialValues = (futurePaymentCombinedKey: string) =>
  useInitialValues(futurePaymentCombinedKey, (details, accounts) => {
    if (!isFutureAvtalegiroPaymentDetails(details)) {
      return undefined;
    }
    const payment = details.avtaleGiroPayment;
    return {
      data: toAvtaleGiroFormValues(payment, accounts),
      currencyCode: payment.originalAmount.currencyCode,
    };
  });

export const useFutureGiroPaymentInitialValues = (
  futurePaymentCombinedKey: string,
  isEFakturaPayment: boolean,
) =>
  useInitialValues(futurePaymentCombinedKey, (details, accounts) => {
    if (!isFutureGiroPaymentDetails(details)) {
      return undefined;
    }
    const payment = details.giroPayment;
    return {
      data: toGiroPaymentFormValues(payment, accounts, isEFakturaPayment),
      currencyCode: payment.originalAmount.currencyCode,
    };
  });
