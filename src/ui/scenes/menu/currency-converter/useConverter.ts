import { assertIsDefined } from '~/base/errors/errors';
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

  /** Takes a text with a decimal point, and gives one with two decimals; 0 when there is none. */
  const convertInput = (source: string, target: string, text: string): string | 0 => {
    const amount = Number.parseFloat(text);
    if (Number.isNaN(amount) || !rates) {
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
