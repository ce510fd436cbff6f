import type { MarketValuePoint } from '~/api/types/investmentAgreements';

/** The oldest first, without the days for which the bank has no value. */
export const sortMarketValues = (points: readonly MarketValuePoint[] | undefined) =>
  (points ?? [])
    .filter(({ marketValue }) => marketValue?.amount)
    .sort((a, b) => Date.parse(a.timeStamp) - Date.parse(b.timeStamp));
