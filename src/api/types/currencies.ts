import type { AmountWithCurrency } from './money';

export interface Currency {
  readonly currencyCode: string;
  /** The bank's national currency. */
  readonly isDefault: boolean;
}

export interface ConvertCurrencyRequest {
  readonly currencyCodeFrom: string;
  readonly currencyCodeTo: string;
  readonly originalAmount: number;
}

export interface ConvertCurrencyResponse {
  readonly convertedAmount: AmountWithCurrency;
  readonly exchangeRate?: number;
}
