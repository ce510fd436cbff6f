import {
  isFutureAvtalegiroPaymentDetails,
  isFutureGiroPaymentDetails,
  isFutureMoneyTransferDetails,
  isFutureScheduledPaymentDetails,
} from '~/api/guards/futurePaymentGuards';
import { useFuturePaymentDetails } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { useReadAnew } from '~/api/queries/readAnew';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useRecipient } from '~/ui/scenes/payment-agreements/shared/useRecipient';
import {
  toAvtaleGiroFormValues,
  toGiroPaymentFormValues,
  toMoneyTransferFormValues,
} from './futurePaymentFormValues';

/** The payment, once it is known from which accounts it can be made. */
const useScheduledPayment = (futurePaymentCombinedKey: string) => {
  const { data, isLoading, error } = useFuturePaymentDetails(
    { futurePaymentCombinedKey },
    useReadAnew(),
  );
  const { accounts, isLoading: areAccountsLoading } = useDebitAllowedAccounts();
  const isReady = data && isFutureScheduledPaymentDetails(data) && !areAccountsLoading;
  return {
    details: isReady ? data.scheduledPaymentDetails : undefined,
    accounts,
    isLoading: isLoading || areAccountsLoading,
    error: data ? undefined : error,
  };
};

export const useFutureAvtalegiroFormInitialValues = (futurePaymentCombinedKey: string) => {
  const { details, accounts, ...state } = useScheduledPayment(futurePaymentCombinedKey);
  const payment =
    details && isFutureAvtalegiroPaymentDetails(details) ? details.avtaleGiroPayment : undefined;
  return {
    ...state,
    data: payment && toAvtaleGiroFormValues(payment, accounts),
    currencyCode: payment?.originalAmount?.currencyCode,
  };
};

export const useFutureGiroPaymentInitialValues = (
  futurePaymentCombinedKey: string,
  isEFakturaPayment: boolean,
) => {
  const { details, accounts, ...state } = useScheduledPayment(futurePaymentCombinedKey);
  const payment = details && isFutureGiroPaymentDetails(details) ? details.giroPayment : undefined;
  return {
    ...state,
    data: payment && toGiroPaymentFormValues(payment, accounts, isEFakturaPayment),
    currencyCode: payment?.originalAmount?.currencyCode,
  };
};

export const useFutureMoneyTransferFormInitialValues = (futurePaymentCombinedKey: string) => {
  const { details, accounts, ...state } = useScheduledPayment(futurePaymentCombinedKey);
  const transfer =
    details && isFutureMoneyTransferDetails(details) ? details.moneyTransfer : undefined;
  const recipient = useRecipient(accounts, transfer?.creditAccount);
  return {
    ...state,
    data: transfer && toMoneyTransferFormValues(transfer, accounts, recipient),
    currencyCode: transfer?.originalAmount?.currencyCode,
  };
};
