import { sortByCurrencyCode } from '~/api/queries/currencies/sortByCurrencyCode';
import type { Currency } from '~/api/types/currencies';
import type { RootState } from '~/app/store/rootReducer';
import { memoizeLatest } from '~/base/helpers/memoizeLatest';

const all = (state: RootState): readonly Currency[] => state.entities.currencies.all;

const fromAll = <Result>(compute: (currencies: readonly Currency[]) => Result) => {
  const memoized = memoizeLatest(compute);
  return (state: RootState) => memoized(all(state));
};

/** What payments can be made in; nothing until the bank's list has arrived. */
export const currencySelectors = {
  all,
  sortByCurrencyCode: fromAll(sortByCurrencyCode),
  nationalCurrency: fromAll((currencies) => currencies.find(({ isDefault }) => isDefault)),
};
