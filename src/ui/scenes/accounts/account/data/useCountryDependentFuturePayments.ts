import {
  useListFuturePayments,
  useListFuturePaymentsV2,
} from '~/api/queries/futurePayments/useListFuturePayments';
import { Country } from '~/api/types/Country';

/** Norwegian banks have a list of their own. */
export const useCountryDependentFuturePayments = (
  accountCombinedKey: string,
  country: Country,
  isEnabled: boolean,
) => {
  // Never both: they share a key, and what is read anew is asked for as the last of them says.
  const useList = country === Country.NO ? useListFuturePayments : useListFuturePaymentsV2;
  const { data, error, isLoading, refetch } = useList(
    { accountCombinedKey },
    { enabled: isEnabled },
  );
  return {
    futurePaymentsData: data,
    isLoadingFuturePayments: isLoading,
    futurePaymentsError: error,
    /** Nobody may take an outage for an account on which nothing lies ahead. */
    isFuturePaymentsMissing: Boolean(error) && !data,
    loadFuturePayments: refetch,
  };
};
