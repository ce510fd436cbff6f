import { labelMapping } from './kit/labelMapping';

const invalid = [
  'AmountInvalid',
  'BankCodeFormatInvalid',
  'BbanFormatInvalid',
  'BicSwiftBankNotFound',
  'BicSwiftFormatInvalid',
  'ClearingCodeFormatInvalid',
  'ClearingCodeInvalid',
  'CostTypeInvalid',
  'CurrencyCodeInvalid',
  'IbanBankNotFound',
  'IbanFormatInvalid',
  'PaymentCodeInvalid',
  'PurposeCodeFormatInvalid',
  'PurposeCodeInvalid',
  'RecipientAccountNumberFormatInvalid',
  'TransferDateInvalid',
  'TransferTypeInvalid',
];

/** A code that contains "Required" also makes its field mandatory in the form. */
const missing = [
  'AmountRequired',
  'BankAddressRequiredWhenBbanAndNoBicSwift',
  'BankNameRequiredWhenBbanAndNoBicSwift',
  'BankCodeNotAllowedForCountry',
  'BankCodeRequiredWhenBbanAndNoBicSwift',
  'BicSwiftRequiredWhenBban',
  'ClearingCodeRequired',
  'CostTypeRequired',
  'CurrencyCodeRequired',
  'DebitorRequired',
  'MessageToPayeeRequired',
  'PaymentCodeRequired',
  'PurposeCodeRequired',
  'RecipientAccountNumberRequired',
  'RecipientAddressRequired',
  'RecipientCountryCodeRequired',
  'RecipientNameRequired',
  'TransferDateRequired',
  'TransferTypeRequired',
];

const IBAN_EXPECTED = 'Modtagerens konto skal indtastes som et IBAN kontonummer ';

export const foreignTransferErrorsMock = [
  ...invalid.map((key) => ({ key, label: 'Indtastning er ikke gyldig' })),
  ...missing.map((key) => ({ key, label: 'Feltet skal udfyldes' })),
  ...labelMapping(
    ['BicSwiftBlackListed', 'Modtagende bank er blokeret eller underlagt sanktioner'],
    ['CountryCodeBlackListed', 'Modtagende land er blokeret eller underlagt sanktioner'],
    ['BicSwiftNotAllowedInSepa', IBAN_EXPECTED],
    ['IbanFormatRequiredInSepa', IBAN_EXPECTED],
    [
      'DomesticTransfer',
      'Denne transaktions skal laves som almindeling indenlandsk konto overførsel.',
    ],
  ),
];
