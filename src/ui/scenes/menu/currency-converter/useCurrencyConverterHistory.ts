import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';

const MAXIMUM_LENGTH = 5;

/** The currencies that the customer has converted last, the latest first. */
export const useCurrencyConverterHistory = () => {
  const { customerSettings, storeCustomerSettings, storing } = useCustomerSettings();
  const { currencyConverterHistory } = customerSettings;

  const store = (history: typeof currencyConverterHistory) => {
    // A failure is reported where it happens.
    storeCustomerSettings({ currencyConverterHistory: history }).catch(() => undefined);
  };
  const save = (currencyCode: string) => {
    const codes = new Set([currencyCode, ...currencyConverterHistory.latestCurrencyList]);
    store({
      latestCurrencyList: [...codes].slice(0, MAXIMUM_LENGTH),
      latestFromCurrency: currencyCode,
    });
  };
  /** The next visit begins with another currency. */
  const forgetLatest = () =>
    store({ latestCurrencyList: currencyConverterHistory.latestCurrencyList });

  return { save, forgetLatest, currencyConverterHistory, isLoading: storing };
};
