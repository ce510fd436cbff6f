/*
 * Shapes two plain numbers into a balance object with decimal descriptions, as samples need it.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { getDecimalDescription } from '~/api/types/getDecimalDescription';

/**
 * The currency stands last so that it can be left out, which gives Danish kroner.
 */
export const accountBalance = (
  balance: number,
  balanceDisposable: number,
  currencyCode: CurrencyCode = CurrencyCode.DKK,
) => ({
  balance: getDecimalDescription(balance),
  balanceDisposable: getDecimalDescription(balanceDisposable),
  currencyCode,
});
