import type { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

export type CurrencyLabelMapEntry = {
  countryLabel: string;
  currencyLabel: string;
  /** Its flag stands for the currency. */
  countryCode: Country;
};

/** How the bank's content names each currency. */
export const useCurrencyLabelMap = () => {
  const { labels } = useLabelProvider<{
    currencyMap?: Readonly<Record<string, CurrencyLabelMapEntry | undefined>>;
  }>(SceneType.SELECT_CURRENCY);
  return labels.currencyMap ?? {};
};

export const useLookupCurrencyLabelMapEntry = (currencyCode: string) =>
  useCurrencyLabelMap()[currencyCode];
