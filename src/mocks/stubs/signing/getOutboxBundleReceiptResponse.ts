/*
 * Builds a receipt for an outbox bundle in one of two shapes. The bundle id 'paymentfile' leads to
 * a receipt with one payments file and no outbox items, and any other id, or none, to one with
 * outbox items and no files. Both shapes fill in both lists, so a reader can loop over either
 * without checking that it is there.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type OutboxBundleReceipt,
  type OutboxBundleReceiptItem,
  OutboxPaymentStatus,
} from '~/api/types/signing';
import { money } from '~/mocks/stubs/kit/amounts';
import { getLocalCurrency } from '~/mocks/stubs/kit/localCurrency';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * One item carries a money transfer, a foreign transfer and a giro payment at once, whatever its
 * status. Overrides are spread last and only at the top level: passing moneyTransfer replaces the
 * whole object, credit account included.
 */
export const getOutboxBundleReceiptItemStub = stub<OutboxBundleReceiptItem>((fake, overrides) => {
  const drawMoney = (currencyCode: CurrencyCode) => ({
    amount: {
      decimalValue: fake.whole(),
      integerValue: fake.whole(),
      noOfDecimals: fake.whole(),
    },
    currencyCode,
  });
  return {
    status: fake.pick([
      OutboxPaymentStatus.COMPLETED,
      OutboxPaymentStatus.CREATED,
      OutboxPaymentStatus.UNDER_ESTABLISHMENT,
      OutboxPaymentStatus.UNKNOWN,
      OutboxPaymentStatus.WAITING_FOR_OTP,
      OutboxPaymentStatus.WAITING_FOR_SIGNING,
      OutboxPaymentStatus.WAITING_FOR_OTP_AND_SIGNING,
      OutboxPaymentStatus.TRIED,
    ]),
    reason: fake.word(),
    paymentDate: String(fake.future()),
    paymentExpireDate: String(fake.future()),
    nativeAmount: drawMoney(getLocalCurrency()),
    originalAmount: drawMoney(CurrencyCode.EUR),
    moneyTransfer: {
      advisText: fake.word(),
      creditAccount: { accountNumber: fake.word(), clearingNumber: fake.word() },
    },
    foreignTransfer: {
      recipient: { accountNumber: fake.word(), bank: { bicSwift: fake.word() } },
      messageToPayee: fake.word(),
    },
    giroPayment: { giroData: { giroNumber: fake.word(), advisText: fake.word() } },
    ...overrides,
  };
});

const outboxBundleReceiptStub = stub<OutboxBundleReceipt>((fake, overrides) => {
  const bundleId = fake.uuid();
  const outboxItems: OutboxBundleReceiptItem[] = [];
  // The limit is drawn again before each pass, so the list ends at the first draw that is not
  // above its length: with 3 items, a draw of 3 stops and a draw of 4 adds another. The lowest
  // draw is 1, so the list isn't empty.
  while (outboxItems.length < fake.whole(1, 20)) {
    outboxItems.push(getOutboxBundleReceiptItemStub());
  }
  return { bundleId, outboxItems, paymentsFileItems: [], ...overrides };
});

/**
 * The status here is one that the outbox items above don't draw. The number of payments is fixed
 * at 20 and isn't worked out from the total.
 */
const paymentsFileBundleReceiptStub = stub<OutboxBundleReceipt>((fake, overrides) => {
  const total = money(fake.whole(1000, 500_000), getLocalCurrency());
  return {
    bundleId: fake.uuid(),
    outboxItems: [],
    paymentsFileItems: [
      {
        paymentsFileKey: fake.uuid(),
        agreementCombinedKey: fake.uuid(),
        createdTimestamp: fake.future(1, '2021-04-01').toISOString(),
        expireTimestamp: fake.future(1, '2021-04-01').toISOString(),
        fileType: 'ISO20022',
        fileName: 'fileName.xml',
        agreement: fake.uuid(),
        noOfPayments: 20,
        status: OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING,
        currencyTotals: [total],
      },
    ],
    ...overrides,
  };
});

/**
 * The id only selects the shape. The receipt gets a bundleId of its own, so callers can't match it
 * with the one they asked for.
 */
export const getOutboxBundleReceiptResponse = (input?: {
  readonly bundleId?: string;
}): OutboxBundleReceipt =>
  input?.bundleId === 'paymentfile' ? paymentsFileBundleReceiptStub() : outboxBundleReceiptStub();
