import {
  AccountDebitCreditTimePeriod,
  type DebitCreditAmounts,
  type ListAccountsDebitCreditAmountsPayload,
  type ListAccountsDebitCreditAmountsResponse,
} from '~/api/types/accounts';
import type { MockReply, MockRequest } from '~/mocks/backend/MockRequest';
import { amount } from '~/mocks/stubs/kit/amounts';

const totals = { creditAmount: amount(200), debitAmount: amount(300) };

const { LAST_WEEK, YESTERDAY, TODAY } = AccountDebitCreditTimePeriod;

/** What came in and went out; of several intervals, only the first is answered. */
export const getAccountsDebitCreditAmounts = ({ data }: MockRequest): MockReply => {
  const { accounts, dateIntervalList }: ListAccountsDebitCreditAmountsPayload = JSON.parse(
    String(data),
  );
  const debitCreditList: DebitCreditAmounts[] = dateIntervalList
    ? [{ ...totals, dateInterval: dateIntervalList[0] }]
    : [LAST_WEEK, YESTERDAY, TODAY].map((timePeriod) => ({ ...totals, timePeriod }));
  const body: ListAccountsDebitCreditAmountsResponse = {
    accountList: accounts.map((accountCombinedKey) => ({ accountCombinedKey, debitCreditList })),
  };
  return [200, body, { 'Content-Type': 'application/json' }];
};
