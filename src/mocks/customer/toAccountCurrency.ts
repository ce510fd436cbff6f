import type { ForeignTransfer } from '~/api/types/foreignTransfers';
import { convertCurrencyResponseStub } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { foreignTransferOptions } from '~/mocks/stubs/foreignTransfers/foreignTransferOptions';
import { findAccount } from './accounts';
import { getDemoCustomer } from './getDemoCustomer';
import { addAmounts } from './movements';

/** The amount of a transfer abroad in the money of the account that pays it, without the fees. */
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

/** What the transfer takes from the account, with the fees for its speed and for the banks abroad. */
export const getForeignCharge = (transfer: ForeignTransfer) => {
  const { transferPriority, costType } = foreignTransferOptions();
  const { value, currencyCode } = toAccountCurrency(transfer);
  const fees = [
    transferPriority.find((option) => option.value === transfer.transferPriority)?.fee,
    costType.find((option) => option.value === transfer.costType)?.fee,
  ].map((fee) => (fee?.flatRate ?? 0) + (value * (fee?.percentualRate ?? 0)) / 100);
  return { value: addAmounts(value, ...fees), currencyCode };
};
