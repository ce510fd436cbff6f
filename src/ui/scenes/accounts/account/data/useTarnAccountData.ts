import { useGetLoanAccountDetails } from '~/api/queries/loans/useGetLoanAccountDetails';
import { useInfiniteListTarnAppTransactions } from '~/api/queries/transactions/useInfiniteListTarnAppTransactions';
import { useListTransactionReservations } from '~/api/queries/transactions/useListTransactionReservations';
import { useUpdateTransactionReconciliationStatus } from '~/api/queries/transactions/useUpdateTransactionReconciliationStatus';
import { Country } from '~/api/types/Country';
import type { TransactionSearchArguments } from '~/api/types/transactions';
import { useIntl } from '~/content/formatting/useIntl';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';
import { useConvertFuturePaymentsToSection } from '~/ui/views/account-activity/useFuturePaymentSection';
import { useNextPage } from '~/ui/views/account-activity/useNextPage';
import {
  useConvertNextLoanPaymentToSection,
  useConvertTarnTransactionsToSectionList,
  useConvertTransactionReservationsToSection,
} from '~/ui/views/account-activity/useTransactionSections';
import { createBookingsRequest } from '../../shared/createBookingsRequest';
import { constructAccountListSections } from './constructAccountListSections';
import { useCountryDependentFuturePayments } from './useCountryDependentFuturePayments';

type Options = {
  accountCombinedKey: string;
  /** Whether the customer wants to see what lies ahead. */
  isFuturePaymentsEnabled: boolean;
  isLoanAccount: boolean;
  searchArguments: TransactionSearchArguments;
  isScreenReaderEnabled: boolean;
  historicalTransactionsTitle: string;
};

const none: never[] = [];

const useBookedTransactions = (
  accountCombinedKey: string,
  searchArguments: TransactionSearchArguments,
) => {
  const query = useInfiniteListTarnAppTransactions(
    createBookingsRequest(accountCombinedKey, searchArguments),
  );
  // While the bank is asked again, the last answer's error is still there.
  const isOld = query.isFetching || query.isFetchNextPageError;
  useErrorHandler(isOld ? undefined : query.error, NO_ACTION_ERROR_CONFIG);
  const allTransactions =
    query.data?.pages.flatMap(({ transactionList }) => transactionList ?? none) ?? none;
  return {
    allTransactions,
    areMissing: query.isError && !query.data,
    fetchNextPage: useNextPage(query),
    isLoading: query.isLoading,
    isFetchingNextPage: query.isFetchingNextPage,
  };
};

/** All that the account screen lists, and what it can ask for. */
export const useTarnAccountData = ({
  accountCombinedKey,
  isFuturePaymentsEnabled,
  isLoanAccount,
  searchArguments,
  isScreenReaderEnabled,
  historicalTransactionsTitle,
}: Options) => {
  const { country } = useIntl();
  const payload = { accountCombinedKey };
  const booked = useBookedTransactions(accountCombinedKey, searchArguments);
  const reservations = useListTransactionReservations(payload, {
    enabled: country === Country.NO,
  });
  const loan = useGetLoanAccountDetails(payload, { enabled: isLoanAccount });
  const { futurePaymentsData, ...futurePayments } = useCountryDependentFuturePayments(
    accountCombinedKey,
    country,
    isFuturePaymentsEnabled,
  );
  const { mutate: updateReconciliationStatus } = useUpdateTransactionReconciliationStatus();

  const { allTransactions } = booked;
  const allFuturePayments = futurePaymentsData ?? none;
  const allTransactionReservations = reservations.data ?? none;
  const isLoadingFuturePayments = futurePayments.isLoadingFuturePayments || loan.isLoading;
  // What a loan costs next is known from its details, and its other payments to come aren't listed.
  const { futurePaymentsError, isFuturePaymentsMissing, loadFuturePayments } = isLoanAccount
    ? {
        futurePaymentsError: loan.error,
        isFuturePaymentsMissing: Boolean(loan.error) && !loan.data,
        loadFuturePayments: loan.refetch,
      }
    : futurePayments;
  useErrorHandler(futurePaymentsError, NO_ACTION_ERROR_CONFIG);
  const showFuturePayments =
    isFuturePaymentsEnabled && !isLoadingFuturePayments && !isFuturePaymentsMissing;
  const nextLoanPaymentSection = useConvertNextLoanPaymentToSection(loan.data);

  const accountListSections = constructAccountListSections({
    showFuturePayments,
    // The bank searches among bookings only.
    hasTransactionReservations:
      allTransactionReservations.length > 0 && Object.keys(searchArguments).length === 0,
    isLoanAccount,
    nextLoanPaymentSection,
    futurePaymentsSection: useConvertFuturePaymentsToSection(allFuturePayments),
    accessibilitySectionHeader: {
      type: AccountTransactionType.STANDARD,
      sectionTitle: isScreenReaderEnabled ? historicalTransactionsTitle : '',
      data: none,
    },
    transactionReservationsSection: useConvertTransactionReservationsToSection(
      allTransactionReservations,
    ),
    transactionSections: useConvertTarnTransactionsToSectionList(allTransactions),
  });

  return {
    accountListSections,
    futurePayments: futurePaymentsData,
    fetchNextPage: booked.fetchNextPage,
    isFetchingNextPage: booked.isFetchingNextPage,
    // Bookings stay while reservations that couldn't be read are asked for again.
    isLoadingTransactions: booked.isLoading || (reservations.isLoading && !reservations.isFetched),
    isLoadingFuturePayments,
    isFuturePaymentsMissing,
    loadFuturePayments,
    showFuturePayments,
    hasFuturePaymentItems: allFuturePayments.length > 0 || nextLoanPaymentSection.data.length > 0,
    numberOfFuturePaymentItems: allFuturePayments.length,
    hasTransactions: allTransactions.length > 0,
    /** Nobody may take an outage for an account without bookings. */
    areTransactionsMissing: booked.areMissing,
    allTransactions,
    allFuturePayments,
    allTransactionReservations,
    reconciliationUpdateRequestHandler: (transactionCombinedKey: string, reconciled: boolean) =>
      updateReconciliationStatus({ transactionCombinedKey, reconciled }),
  };
};
