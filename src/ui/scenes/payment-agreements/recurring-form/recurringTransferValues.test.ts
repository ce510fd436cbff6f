import type { TarnAccount } from '~/api/types/accounts';
import { RecurringTransferFrequency } from '~/api/types/enums';
import { i18n } from '~/content/formatting/i18n';
import {
  createRecurringTransferRequest,
  findFrequency,
  type RecurringTransferFormValues,
} from './recurringTransferValues';

const values: RecurringTransferFormValues = {
  amount: 250,
  sender: { accountCombinedKey: 'salary' } as TarnAccount,
  recipient: {
    accountNumber: '1234567',
    accountClearingNumber: '6690',
    bankName: 'Tarn Bank',
    userInput: true,
  },
  frequency: RecurringTransferFrequency.END_OF_THE_MONTH,
  firstPaymentDate: '2027-01-29T00:00:00Z',
  lastPaymentDate: '2027-12-30T00:00:00Z',
};

test.each([
  ['DK', '1234567', { accountNumber: '0001234567', clearingNumber: '6690' }],
  ['SE', '1234567', { accountNumber: '1234567', clearingNumber: '6690' }],
  ['NO', '97102041175', { accountNumber: '97102041175', clearingNumber: '9710' }],
  ['NO', '5678901', { accountNumber: '5678901', clearingNumber: '6690' }],
] as const)(
  '%s banks know the recipient by their own numbers',
  (country, accountNumber, creditor) => {
    const recipient = {
      ...values.recipient,
      accountNumber,
    } as RecurringTransferFormValues['recipient'];
    expect(
      createRecurringTransferRequest({ ...values, recipient }, i18n(country, 'da-DK')),
    ).toEqual({
      amount: 250,
      debitor: 'salary',
      creditor,
      firstPaymentDate: '2027-01-29',
      lastPaymentDate: '2027-12-30',
      frequency: 'EndOfTheMonth',
    });
  },
);

test('a schedule keeps its days, however the bank spells it', () => {
  expect(findFrequency('endofthemonth')).toBe(RecurringTransferFrequency.END_OF_THE_MONTH);
  expect(findFrequency('OnFullMoon')).toBeUndefined();
});
