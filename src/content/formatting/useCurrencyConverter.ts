import { useConvertCurrency } from '~/api/queries/currencies/useConvertCurrency';

/** Large, so that the decimals of the converted amount carry the digits of the rate. */
const SAMPLE_AMOUNT = 100_000_000;

export interface CurrencyConverter {
  /** Absent until the rate is known. */
  readonly data?: { readonly rate: number; readonly convert: (amount: number) => number };
  readonly isLoading: boolean;
  readonly error: Error | null;
}

export const useCurrencyConverter = (source?: string, target?: string): CurrencyConverter => {
  const isSameCurrency = source === target;
  const {
    data: conversion,
    isLoading,
    error,
  } = useConvertCurrency(
    source && target && !isSameCurrency
      ? { currencyCodeFrom: source, currencyCodeTo: target, originalAmount: SAMPLE_AMOUNT }
      : undefined,
  );
  const converted = conversion?.convertedAmount?.amount?.decimalValue;
  const convertedRate = converted === undefined ? undefined : converted / SAMPLE_AMOUNT;
  const rate = isSameCurrency ? 1 : convertedRate;
  return {
    data: rate === undefined ? undefined : { rate, convert: (amount) => amount * rate },
    isLoading,
    error,
  };
};
