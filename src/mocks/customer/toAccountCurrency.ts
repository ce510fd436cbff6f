import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import { convertCurrencyResponseStub } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { findAccount } from './accounts';
import { getDemoCustomer } from './getDemoCustomer';

/** What a transfer abroad takes from the account that pays it, without the fees. */
export const toAccountCurrency = ({ amount = 0, currencyCode, debitor = '' }: ForeignTransfer) => {
  const accountCurrency =
    findAccount(debitor)?.accountBalance.currencyCode ?? getDemoCustomer().currency;
  const { convertedAmount } = convertCurrencyResponseStub({
    currencyCodeFrom: currencyCode ?? accountCurrency,
    currencyCodeTo: accountCurrency,
    originalAmount: amount,
  });
  return { value: convertedAmount.amount.decimalValue, currencyCode: accountCurrency };
};
