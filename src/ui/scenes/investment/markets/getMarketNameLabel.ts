import type { Market } from '~/api/types/securities';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';

/** The bank's own name for a market, if it has one. */
export const getMarketNameLabel = (
  { symbol, name }: Pick<Market, 'symbol' | 'name'>,
  marketSymbols: readonly LabelMapping[] = [],
) =>
  marketSymbols.some(({ key }) => key === symbol)
    ? getLabelMapping(marketSymbols, symbol)
    : name || symbol;
