import { assertExists } from '~/base/assertExists';
import { useLookupCurrencyLabelMapEntry } from './useLookupCurrencyLabelMapEntry';

/** For currencies that can be chosen only because the bank's content names them. */
export const useExpectedCurrencyLabels = (currencyCode: string) =>
  assertExists(
    useLookupCurrencyLabelMapEntry(currencyCode),
    `No currency label map found for currency code: ${currencyCode}`,
  );
