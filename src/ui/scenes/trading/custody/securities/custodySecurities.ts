import { Country } from '~/api/types/Country';
import type { CustodySecurity } from '~/api/types/custody';
import { SecurityType } from '~/api/types/securities';

/** Swedish banks trade funds several at once, and list them after all others. */
export const isBulkFund = ({ securityType }: CustodySecurity, country: Country) =>
  country === Country.SE && securityType === SecurityType.FUND;

export const sortCustodySecurities = (securities: readonly CustodySecurity[], country: Country) =>
  [...securities].sort(
    (first, second) =>
      Number(isBulkFund(first, country)) - Number(isBulkFund(second, country)) ||
      (first.securityName ?? '').localeCompare(second.securityName ?? ''),
  );

/** Looks in the name, the currency of the price and the kind of security. */
export const filterCustodySecurities = (
  securities: readonly CustodySecurity[],
  searchQuery: string,
) => {
  const text = searchQuery.toLowerCase();
  return securities.filter(({ securityName, price, securityType }) =>
    [securityName, price?.currencyCode, securityType].some((value = '') =>
      value.toLowerCase().includes(text),
    ),
  );
};
