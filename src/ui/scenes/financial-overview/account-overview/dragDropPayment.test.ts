import type { TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { createTransferPayload, getRefusal } from './dragDropPayment';

const account = (key: string, debitAllowed: boolean, creditAllowed: boolean) =>
  ({
    accountCombinedKey: key,
    accountNumber: `number of ${key}`,
    clearingNumber: `clearing number of ${key}`,
    accountPermissions: { debitAllowed, creditAllowed },
  }) as TarnAccount;

test.each([
  [true, true, undefined],
  [false, true, 'dragDropDialogTransferFromNotAllowedMessage'],
  [true, false, 'dragDropDialogTransferToNotAllowedMessage'],
  [false, false, 'dragDropDialogTransferFromNotAllowedMessage'],
])('payer may pay: %s, receiver may receive: %s', (debitAllowed, creditAllowed, refusal) => {
  const from = account('from', debitAllowed, false);
  expect(getRefusal(from, account('to', false, creditAllowed))).toBe(refusal);
});

test.each([
  [Country.DK, { type: 'Domestic', domesticTransferType: 'InternalAccount' }],
  [Country.NO, { type: 'InternalNO' }],
])('a transfer in %s goes from the held account to the one under it', (country, form) => {
  const payload = createTransferPayload(
    account('from', true, true),
    account('to', true, true),
    country,
  );
  expect(payload).toEqual({
    ...form,
    payloadType: 'normal',
    values: {
      accountFrom: 'from',
      accountNumber: 'number of to',
      clearingNumber: 'clearing number of to',
    },
    currentIndexAfterNextButtonPress: 3,
  });
});
