import { GiroTypeDK } from '~/api/types/enums';
import { PaymentDKGiroTransferType } from '~/ui/scenes/payments/shared/PaymentGiroTransferTypes';

const slip = {
  amount: 123,
  creditor: '8123123',
  paymentDKGiroTransferType: PaymentDKGiroTransferType.USER_INPUT,
};

const noAddress = {
  giroDkName: undefined,
  giroDkAddressLine1: undefined,
  giroDkAddressLine2: undefined,
  giroDkPostalCode: undefined,
  giroDkCity: undefined,
};

/** Payment slips that fill the form. `accountIndex` is the account that pays. */
export const slipSamples = {
  plain: {
    title: 'Indbetalingskort (+73)',
    accountIndex: 0,
    values: { ...slip, ...noAddress, giroType: GiroTypeDK.type73 },
  },
  withAddress: {
    title: 'Indbetalingskort (+73) + Address',
    accountIndex: 1,
    values: {
      ...slip,
      giroType: GiroTypeDK.type73,
      giroDkName: 'Bakkens Planteskole',
      giroDkAddressLine1: 'Æblevangen 12',
      giroDkPostalCode: '4321',
      giroDkCity: 'Bakkeby',
    },
  },
  withDebitor: {
    title: 'Indbetalingskort (+71)',
    accountIndex: 0,
    values: { ...slip, giroType: GiroTypeDK.type71 },
  },
};

export type SlipSample = (typeof slipSamples)[keyof typeof slipSamples];
