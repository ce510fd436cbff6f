/** What the list of currencies is opened with. */
export type SelectCurrencyPayload = {
  selectedCurrency: string;
  onSelectCurrency: (currencyCode: string) => void;
  /** The latest first. */
  latestCurrencies?: readonly string[];
};
