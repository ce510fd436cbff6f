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
  const payload = { accountCombinedKey };
  const isNorwegian = country === Country.NO;
  const norwegian = useListFuturePayments(payload, { enabled: isEnabled && isNorwegian });
  const other = useListFuturePaymentsV2(payload, { enabled: isEnabled && !isNorwegian });
  const { data, isLoading } = isNorwegian ? norwegian : other;
  return { futurePaymentsData: data, isLoadingFuturePayments: isLoading };
};
