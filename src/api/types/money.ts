export interface DecimalDescription {
  readonly decimalValue: number;
  /** `decimalValue` times ten to the power of `noOfDecimals`. */
  readonly integerValue: number;
  readonly noOfDecimals: number;
}

export interface AmountWithCurrency {
  /** The bank leaves out an amount that it can't tell. */
  readonly amount?: DecimalDescription;
  /** Usually a `CurrencyCode`, but the bank may deal in others. */
  readonly currencyCode: string;
}
