import {
  useListFuturePayments,
  useListFuturePaymentsV2,
} from '~/api/queries/futurePayments/useListFuturePayments';
import { Country } from '~/api/types/Country';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';

/** Norwegian banks have a list of their own. */
export const useCountryDependentFuturePayments = (
  accountCombinedKey: string,
  country: Country,
  isEnabled: boolean,
) => {
  const payload = { accountCombinedKey };
  const isNorwegian = country === Country.NO;
  const norwegian = useListFuturePayments(payload, { enabled: isEnabled && isNorwegian });
  const other = useListFuturePaymentsV2(payload, { enabled: isEnabled && !isNorwegian });
  const { data, error, isLoading, refetch } = isNorwegian ? norwegian : other;
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);
  return {
    futurePaymentsData: data,
    isLoadingFuturePayments: isLoading,
    /** Nobody may take an outage for an account on which nothing lies ahead. */
    isFuturePaymentsMissing: Boolean(error) && !data,
    loadFuturePayments: refetch,
  };
};
