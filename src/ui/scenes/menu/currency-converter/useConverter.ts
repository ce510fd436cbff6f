import { assertIsDefined } from '~/base/errors/errors';
import { readTypedAmount } from '~/content/formatting/readTypedAmount';
import { useCurrencyConverter } from '~/content/formatting/useCurrencyConverter';

/** Holds the rates of both directions, so that swapping the currencies needs no new ones. */
export const useConverter = (from: string, to: string) => {
  const there = useCurrencyConverter(from, to);
  const back = useCurrencyConverter(to, from);
  const rates: Readonly<Record<string, number | undefined>> | undefined = there.data &&
    back.data && { [from + to]: there.data.rate, [to + from]: back.data.rate };

  const convert = (source: string, target: string, amount: number) => {
    assertIsDefined(rates, 'No mapping found for currency codes');
    const rate = rates[source + target];
    assertIsDefined(rate, 'Expected rate to be defined');
    return amount * rate;
  };

  /** Takes what was typed, and gives a text with a decimal point and two decimals; 0 without an amount. */
  const convertInput = (source: string, target: string, text: string): string | 0 => {
    // Keypads write no thousands: a lone mark begins the decimals, in every language.
    const amount = readTypedAmount(text, /[.,]/.exec(text)?.[0]);
    if (amount === undefined || !rates) {
      return 0;
    }
    return convert(source, target, amount).toFixed(2);
  };

  return {
    convert,
    convertInput,
    isLoading: there.isLoading || back.isLoading,
    error: there.error ?? back.error,
  };
};
