/*
 * Shows the currency converter with live data: the default currency from a query and the last used
 * from-currency from the stored history.
 */
import { useDefaultCurrency } from '~/api/queries/currencies/useCurrency';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { CurrencyConverterSceneContainer } from '~/ui/scenes/menu/currency-converter/CurrencyConverterSceneContainer';
import { CurrencyConverterView } from '~/ui/scenes/menu/currency-converter/CurrencyConverterView';
import { useCurrencyConverterHistory } from '~/ui/scenes/menu/currency-converter/useCurrencyConverterHistory';

export const UICatalogCurrencyConverter = () => {
  const { data: nationalCurrency, isLoading } = useDefaultCurrency();
  const { latestFromCurrency } = useCurrencyConverterHistory().currencyConverterHistory;
  // The view is mounted only once the national currency has arrived. With no history, the target
  // falls back to EUR and the lock flag is false; a latest currency of SEK against a national DKK
  // gives SEK and false.
  return (
    <CurrencyConverterSceneContainer isLoading={isLoading}>
      {nationalCurrency && (
        <CurrencyConverterView
          lockedCurrency={nationalCurrency.currencyCode}
          defaultToCurrency={latestFromCurrency ?? CurrencyCode.EUR}
          defaultAmount="100"
          lockCurrencyAsFromCurrency={latestFromCurrency === nationalCurrency.currencyCode}
        />
      )}
    </CurrencyConverterSceneContainer>
  );
};
