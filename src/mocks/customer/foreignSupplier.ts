/** Whom the customer pays abroad. */
export const foreignSupplier = {
  name: 'Hafen Keramik GmbH',
  accountNumber: 'DE12210000000012345678',
  address: ['Hafenstraße 12', '24103 Kiel'],
  countryCode: 'DE',
  bank: {
    name: 'Kieler Hafenbank',
    bicSwift: 'KIELDEHH',
    address: ['Am Markt 3', '24103 Kiel'],
    countryCode: 'DE',
  },
} as const;
