import { AxiosError, AxiosHeaders } from 'axios';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { PaymentAgreementItem } from '~/api/types/paymentItems';
import { notNil } from '~/base/helpers/values';
import { isTarnAccount, isTinkAccount } from './accountGuards';
import { containsValidateForeignTransferResponse } from './apiErrorGuards';
import { isAmountWithCurrency, isDecimalDescription } from './moneyGuards';
import { createSigningBundleOperationFromPaymentAgreement } from './paymentItemGuards';
import { canBeCompared, notNilOrEmpty } from './plainValueGuards';
import {
  isTarnTransaction,
  isTarnTransactionDetail,
  isTinkTransactionDetail,
} from './transactionGuards';

describe('plain values', () => {
  it.each<[unknown, boolean, boolean, boolean]>([
    [null, false, false, false],
    [undefined, false, false, false],
    ['', true, false, true],
    [[], true, false, false],
    [{}, true, false, false],
    [0, true, true, true],
    [false, true, true, true],
    [Number.NaN, true, true, true],
    [{ a: undefined }, true, true, false],
  ])('%j', (value, given, filled, comparable) => {
    expect([notNil(value), notNilOrEmpty(value), canBeCompared(value)]).toEqual([
      given,
      filled,
      comparable,
    ]);
  });
});

it('takes a record for an amount by its fields, whatever they hold', () => {
  const amount = { decimalValue: null, integerValue: null, noOfDecimals: null };
  expect(isDecimalDescription(amount)).toBe(true);
  expect(isDecimalDescription({ decimalValue: 1, integerValue: 100 })).toBe(false);
  expect(isAmountWithCurrency({ amount, currencyCode: 'DKK' })).toBe(true);
  expect(isAmountWithCurrency({ amount, currencyCode: '' })).toBe(false);
});

it('tells accounts and transactions of this bank from those of others', () => {
  expect(isTarnAccount({ ownerList: [] })).toBe(true);
  expect(isTinkAccount({ ownerList: [], id: '' })).toBe(false);
  expect(isTarnTransaction({ id: null })).toBe(true);
  expect(isTarnTransaction({ id: 'a' })).toBe(false);
  expect(isTinkTransactionDetail(undefined)).toBe(false);
  expect(isTarnTransactionDetail({ commonData: { valueDate: '2026-03-05', id: '1' } })).toBe(true);
});

describe('a changed payment agreement in the outbox', () => {
  const createItem = (paymentAgreementItem: object) =>
    ({ itemSource: 'PaymentAgreement', paymentAgreementItem }) as PaymentAgreementItem;
  const agreement = { uri: 'u', agreement: 'a', permissions: ['Approve'], status: 'ACTIVE' };

  it('becomes an operation to sign', () => {
    const item = createItem({
      bsAgreement: { ...agreement, uri: 'other' },
      autoGiro: { ...agreement, creditor: { name: 'Power' } },
    });
    expect(createSigningBundleOperationFromPaymentAgreement(item)).toEqual(agreement);
  });

  it.each([
    [{}, 'Unable to create signing bundle operation from '],
    [{ avtaleGiro: { ...agreement, uri: null } }, 'should provide an uri'],
  ])('%j cannot be signed', (part, message) => {
    expect(() => createSigningBundleOperationFromPaymentAgreement(createItem(part))).toThrow(
      message,
    );
  });
});

it.each<[unknown, boolean]>([
  [{ foreignTransfer: null }, true],
  [{ errors: [{ field: 'recipient.bank', code: 'BIC' }] }, true],
  [{ errors: ['Locked'] }, false],
  [{ code: 'EB0' }, false],
  ['foreignTransfer', false],
  [null, false],
])('finds the validation result in a refused foreign transfer: %j', (data, found) => {
  const config = { headers: new AxiosHeaders() };
  const response = { config, status: 400, statusText: '', headers: {}, data };
  const origin = new AxiosError('Refused', undefined, config, {}, response);
  expect(containsValidateForeignTransferResponse(new VyxApiError('', 'EB0', origin))).toBe(found);
  expect(containsValidateForeignTransferResponse(origin)).toBe(false);
});
