/*
 * Checks which form a future payment opens in and which values it is filled with. The details are
 * built from stubs with the decisive fields overridden, and run through the real createEditPayload
 * for a customer whose national currency is DKK. The cases cover transfers by country and
 * ownership, currency and date handling, Swedish slips and e-invoices, gaps in a foreign receiver,
 * and a list entry that disagrees with its details.
 */
import { Country } from '~/api/types/Country';
import type { CurrencyCode } from '~/api/types/CurrencyCode';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import type {
  FuturePaymentDetails,
  FutureScheduledPaymentDetails,
} from '~/api/types/futurePayments';
import { inTimeZone } from '~/content/formatting/testing/inTimeZone';
import {
  futureScheduledForeignPaymentStub,
  futureScheduledGiroPaymentStub,
  futureScheduledMoneyTransferStub,
} from '~/mocks/stubs/futurePayments/futurePaymentDetails';
import { money } from '~/mocks/stubs/kit/amounts';
import { createEditPayload } from './futurePaymentForms';

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER } = FutureScheduledPaymentDetailsType;

/**
 * Wraps the details the way the guards expect a scheduled payment; satisfies checks the shape
 * without widening the type.
 */
const scheduled = (scheduledPaymentDetails: FutureScheduledPaymentDetails) =>
  ({ paymentType: 'SCHEDULED_PAYMENT', scheduledPaymentDetails }) satisfies FuturePaymentDetails;

/**
 * The two numbers are short and distinct, so a swapped or joined pair shows in the expected
 * values.
 */
const creditAccount = { accountName: '', accountNumber: '123', clearingNumber: '45' };
/**
 * The sign of the value is kept here, so that the tests can show it being dropped.
 */
const transferOf = (value: number, currencyCode: CurrencyCode) =>
  scheduled({
    type: MONEY_TRANSFER,
    moneyTransfer: {
      ...futureScheduledMoneyTransferStub.moneyTransfer,
      originalAmount: money(value, currencyCode),
      transferDate: '2024-03-04T00:00:00',
      transactionNoteReceiver: 'Tak',
      creditAccount,
    },
  });
/**
 * Its amount is negative and in a currency other than the customer's, and the e-invoice reference
 * sits on the payment itself, apart from the one on the list item.
 */
const giro = scheduled({
  type: GIRO_PAYMENT,
  giroPayment: {
    ...futureScheduledGiroPaymentStub.giroPayment,
    originalAmount: money(-20, 'SEK'),
    paymentDate: '2024-03-04T00:00:00',
    externalReferences: { eFaktura: '7' },
  },
});

/**
 * Builds the list item and the customer around the details. By default the item claims a money
 * transfer without an e-invoice and the receiver is not the customer's own, so a test names only
 * what it changes.
 */
const edit = (
  details: FuturePaymentDetails,
  country: Country,
  { isOwn = false, scheduledPaymentType = MONEY_TRANSFER, eFaktura = '' } = {} as {
    isOwn?: boolean;
    /**
     * Must match the type of the details, or no payload comes back.
     */
    scheduledPaymentType?: FutureScheduledPaymentDetailsType;
    eFaktura?: string;
  },
) =>
  createEditPayload(
    { futurePaymentCombinedKey: 'key', scheduledPaymentType, externalReferences: { eFaktura } },
    details,
    { country, nationalCurrencyCode: 'DKK', isOwnAccount: () => isOwn },
  );

/**
 * What a transfer form holds when account and clearing number stay separate, as they do in all
 * rows below but the last.
 */
const toAccount = { accountNumber: '123', clearingNumber: '45', transactionNoteReceiver: 'Tak' };

// Norway alone splits by ownership into different form types. For an external receiver there the
// number is joined with the clearing number first, 45 and 123 giving '45123', and the note moves
// to advisText.
test.each([
  [Country.DK, true, 'Domestic', 'InternalAccount', toAccount],
  [Country.SE, false, 'Domestic', 'ExternalAccount', toAccount],
  [Country.NO, true, 'InternalNO', 'Undetermined', toAccount],
  [Country.NO, false, 'ExternalNO', 'ExternalAccount', { giroNumberNO: '45123', advisText: 'Tak' }],
])('a transfer in %s, to an own account: %s', (country, isOwn, type, domesticTransferType, to) => {
  // The original amount is -100 and the form gets 100.
  expect(edit(transferOf(-100, 'DKK'), country, { isOwn })).toMatchObject({
    payloadType: 'editFuture',
    futurePaymentCombinedKey: 'key',
    type,
    domesticTransferType,
    values: { amount: 100, ...to },
  });
});

// Copenhagen is an hour ahead of UTC in March, so local midnight would be 23:00 UTC on 3 March.
// The expected date is midnight UTC on the 4th, which shows that the time zone does not move the
// day.
test('a transfer in euro stays one, and keeps its day', () => {
  inTimeZone('Europe/Copenhagen', () => {
    const values = edit(transferOf(100, 'EUR'), Country.DK)?.values;
    expect(values).toMatchObject({
      amount: 100,
      currencyCode: 'EUR',
      transferDate: new Date('2024-03-04T00:00:00Z'),
    });
    // In the national currency the key must be absent, not merely undefined.
    expect(edit(transferOf(100, 'DKK'), Country.DK)?.values).not.toHaveProperty('currencyCode');
  });
});

test('a Swedish payment slip opens as the e-invoice that it came from', () => {
  inTimeZone('Europe/Copenhagen', () => {
    const options = { scheduledPaymentType: GIRO_PAYMENT };
    // The item's reference is empty here although the payment has one, so this also shows that the
    // item decides the form.
    expect(edit(giro, Country.SE, options)).toMatchObject({ type: 'PaymentSlip' });
    // With a reference on the item the form changes, and the date loses its time part. The
    // reference in the result is the payment's own.
    expect(edit(giro, Country.SE, { ...options, eFaktura: '7' })).toMatchObject({
      type: 'EFakturaSE',
      externalReferences: { eFaktura: '7' },
      values: { amount: 20, transferDate: '2024-03-04', currencyCode: 'SEK' },
    });
  });
});

test('a receiver abroad without address and BIC', () => {
  const { foreignTransfer } = futureScheduledForeignPaymentStub;
  // The address is left out and the BIC is an empty text, two ways in which data can be missing.
  const details = scheduled({
    type: FOREIGN_TRANSFER,
    foreignTransfer: { ...foreignTransfer, recipient: { name: 'Ann', bank: { bicSwift: '' } } },
  });
  const payload = edit(details, Country.DK, { scheduledPaymentType: FOREIGN_TRANSFER });
  expect(payload).toMatchObject({ type: 'Foreign', values: { recipient_name: 'Ann' } });
  // Serializing drops keys whose value is undefined, so this passes only if both the missing
  // address and the empty BIC became undefined.
  expect(JSON.stringify(payload)).not.toMatch(/recipient_address|bicSwift/);
});

test('details of another kind than the list says open nothing', () => {
  // The item defaults to a money transfer while the details are a giro payment.
  expect(edit(giro, Country.DK)).toBeUndefined();
});
