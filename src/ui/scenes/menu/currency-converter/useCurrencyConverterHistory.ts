import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';

const MAXIMUM_LENGTH = 5;

/** The currencies that the customer has converted last, the latest first. */
export const useCurrencyConverterHistory = () => {
  const { customerSettings, storeCustomerSettings, storing } = useCustomerSettings();
  const { currencyConverterHistory } = customerSettings;

  const save = (currencyCode: string) => {
    const codes = new Set([currencyCode, ...currencyConverterHistory.latestCurrencyList]);
    storeCustomerSettings({
      currencyConverterHistory: {
        latestCurrencyList: [...codes].slice(0, MAXIMUM_LENGTH),
        latestFromCurrency: currencyCode,
      },
      // A failure is reported where it happens.
    }).catch(() => undefined);
  };

  return { save, currencyConverterHistory, isLoading: storing };
};
