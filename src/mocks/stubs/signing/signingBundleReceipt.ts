/*
 * Makes the receipt that the app shows after signing, picked by the address of the request. Two
 * known bundle ids give a giro payment together with an avtalegiro agreement, which is accepted
 * for one id and refused for the other; other requests get a single item of unknown type. The
 * accepted and the refused agreement draw their common fields in one helper, so they differ only
 * in isSuccess and the error fields.
 */
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { SigningOperationError, SigningOperationReceiptItemType } from '~/api/types/enums';
import {
  type GetSigningBundleReceiptResponse,
  OutboxPaymentStatus,
  type SigningOperationReceiptItem,
} from '~/api/types/signing';
import type { MockRequest } from '~/mocks/backend/MockRequest';
import { money } from '~/mocks/stubs/kit/amounts';
import type { FakeData } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';

const drawAccount = (fake: FakeData) => ({
  bankAccountNumber: { accountNumber: fake.digits(13), clearingNumber: fake.digits(4) },
  accountName: fake.accountName(),
});

export const signingBundleReceiptItemStub = stub<SigningOperationReceiptItem>(() => ({
  isSuccess: true,
  type: SigningOperationReceiptItemType.UNKNOWN,
  executionResult: {
    status: OutboxPaymentStatus.UNKNOWN,
    type: SigningOperationReceiptItemType.UNKNOWN,
  },
}));

export const signingBundleReceiptGiroItemStub = stub<SigningOperationReceiptItem>((fake) => {
  // Drawn once and used as both the original and the native amount, so the receipt shows a payment
  // without currency conversion. The currency is fixed to NOK and doesn't follow the local
  // currency.
  const total = money(fake.whole(100, 250), CurrencyCode.NOK);
  return {
    isSuccess: true,
    type: SigningOperationReceiptItemType.GIRO,
    executionResult: {
      status: OutboxPaymentStatus.COMPLETED,
      errorMessage: '',
      paymentDate: '2022-06-29',
      from: drawAccount(fake),
      originalAmount: total,
      nativeAmount: total,
      giroNumber: fake.digits(11),
      kid: fake.digits(13),
      advisText: fake.words(2),
      transactionNoteSender: fake.words(2),
      senderNameAndAddress1: fake.country(),
      senderNameAndAddress2: fake.streetAddress(),
      senderNameAndAddress3: fake.city(),
      senderNameAndAddress4: '',
      senderNameAndAddress5: '',
    },
  };
});

/**
 * Holds what both agreement items have in common. It sets no error fields, so each item has to add
 * them. Because the status is the same in both, a reader must tell a refusal by isSuccess or the
 * error code. The two accounts are separate draws.
 */
const drawAvtalegiroResult = (fake: FakeData) => ({
  date: fake.past().toDateString(),
  // Also of a refused agreement.
  status: OutboxPaymentStatus.COMPLETED,
  to: drawAccount(fake),
  from: drawAccount(fake),
  amountLimit: fake.whole(0, 100),
});

export const signingBundleReceiptAvtalegiroItemStub = stub<SigningOperationReceiptItem>((fake) => ({
  isSuccess: true,
  type: SigningOperationReceiptItemType.AVTALEGIRO,
  executionResult: {
    ...drawAvtalegiroResult(fake),
    errorCode: '',
    errorType: '',
    errorMessage: '',
  },
}));

/**
 * Serves to show a refusal by the system: the message is raw text with a code in front, as opposed
 * to a sentence written for the customer.
 */
export const signingBundleReceiptAvtalegiroItemWithErrorStub = stub<SigningOperationReceiptItem>(
  (fake) => ({
    isSuccess: false,
    type: SigningOperationReceiptItemType.AVTALEGIRO,
    executionResult: {
      ...drawAvtalegiroResult(fake),
      errorCode: VyxApiErrorCode.AVTALEGIRO_ERROR_OCCURED,
      errorMessage: 'KS01135E Ingen metode fundet tilmoduluskontrol af KID',
      errorType: SigningOperationError.SYSTEM_ERROR,
    },
  }),
);

export const getSigningBundleReceiptResponseStub = (): GetSigningBundleReceiptResponse => ({
  items: [signingBundleReceiptItemStub()],
});

export const getSigningBundleAvtalegiroReceiptResponseStub =
  (): GetSigningBundleReceiptResponse => ({
    items: [signingBundleReceiptGiroItemStub(), signingBundleReceiptAvtalegiroItemStub()],
  });

/**
 * The giro item still succeeds, so this is a partly failed bundle: one item with isSuccess true,
 * one with false.
 */
export const getSigningBundleAvtalegiroReceiptResponseWithErrorStub =
  (): GetSigningBundleReceiptResponse => ({
    items: [signingBundleReceiptGiroItemStub(), signingBundleReceiptAvtalegiroItemWithErrorStub()],
  });

/** Two bundles have receipts of their own. */
export const getSigningBundleReceiptResponse = ({
  url = '',
}: MockRequest): GetSigningBundleReceiptResponse => {
  // The two ids differ only in their last character, 9 here and 0 below, so the whole id has to be
  // compared. It may stand anywhere in the address, and a request without one counts as an empty
  // address and falls through to the general receipt.
  if (url.includes('032e6c69-4de2-4fbd-b1fe-dac5c4027cb9')) {
    return getSigningBundleAvtalegiroReceiptResponseWithErrorStub();
  }
  return url.includes('032e6c69-4de2-4fbd-b1fe-dac5c4027cb0')
    ? getSigningBundleAvtalegiroReceiptResponseStub()
    : getSigningBundleReceiptResponseStub();
};
