import type { ListedMarketValue, MarketValuePoint } from '~/api/types/investmentAgreements';

type History = { readonly data?: readonly ListedMarketValue[] };

export type WithMarketValues<Answer extends History> = Omit<Answer, 'data'> & {
  readonly data: readonly MarketValuePoint[];
};

const hasValue = (point: ListedMarketValue): point is MarketValuePoint =>
  point.marketValue?.amount !== undefined;

/** The oldest first, without the days for which the bank has no value. */
export const withMarketValues = <Answer extends History>(
  answer: Answer,
): WithMarketValues<Answer> => ({
  ...answer,
  data: (answer.data ?? [])
    .filter(hasValue)
    .sort((a, b) => Date.parse(a.timeStamp) - Date.parse(b.timeStamp)),
});
