import { useListInvestmentTotals } from '~/api/queries/custody/useListInvestmentTotals';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { InvestmentTotals } from '~/api/types/custody';

/** The bank works the totals out when it is first asked: asks again until there is a value. */
export const useListInvestmentTotalsWithRefetchLogic = (
  payload: { readonly agreementCombinedKeys: readonly string[] },
  options?: QueryAccessorOptions<InvestmentTotals>,
  interval = 2000,
) =>
  useListInvestmentTotals(payload, {
    ...options,
    refetchInterval: ({ state }) => (state.data?.summary?.marketValues?.length ? false : interval),
  });
