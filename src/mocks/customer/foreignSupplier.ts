import { CurrencyCode } from '~/api/types/CurrencyCode';
import { CostType, type ForeignTransfer, TransferPriority } from '~/api/types/foreignTransfers';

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
};

export const payForeignSupplier = (euros: number): ForeignTransfer => ({
  amount: euros,
  currencyCode: CurrencyCode.EUR,
  costType: CostType.SHARED,
  transferPriority: TransferPriority.ORDINARY,
  messageToPayee: 'Rechnung 2207',
  recipient: foreignSupplier,
});
