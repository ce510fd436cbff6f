import {
  SecurityTradeType,
  type SecurityTransaction,
  type SecurityTransactionDetails,
} from '~/api/types/custody';
import { SecurityOrderType, SecurityType } from '~/api/types/securities';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getCustody } from '~/mocks/customer/custodies';
import { type CustodyPayment, listCustodyPayments } from '~/mocks/customer/custodyPayments';
import { listDividendPayments } from '~/mocks/customer/dividends';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getSecurity } from '~/mocks/customer/securities';
import {
  type DemoTradeOrder,
  getBrokerage,
  getOrder,
  listOrders,
} from '~/mocks/customer/tradeOrders';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { describeTrade, getOrderNumber, takePage } from './tradeOrderReplies';

const DAYS_TO_SETTLEMENT = 2;

const toTransaction = (order: DemoTradeOrder): SecurityTransaction => {
  const { total, ...trade } = describeTrade(order);
  return {
    ...trade,
    transactionCombinedKey: order.orderCombinedKey,
    custodyAccountCombinedKey: order.custodyAccountCombinedKey,
    type: order.tradeType,
    date: order.orderDate,
    tradeDate: order.orderDate,
    settlementDate: dateUtc(order.orderDate).add(DAYS_TO_SETTLEMENT, 'day').toISOString(),
    totalPrice: total,
    hasDetails: true,
  };
};

const { DEPOSIT, WITHDRAWAL, DIVIDEND } = SecurityTradeType;

/** Of what isn't a trade, the bank tells the kind in words. */
const paymentNames = { [DEPOSIT]: 'Indskud', [WITHDRAWAL]: 'Hævning', [DIVIDEND]: 'Udbytte' };

const describePayment = ({ custodyAccountCombinedKey, value, shares }: CustodyPayment) => {
  if (shares) {
    const { securityName, isin, securityType, currency } = getSecurity(shares.securityCombinedKey);
    return { securityName, isin, securityType, currency, tradeType: DIVIDEND };
  }
  return {
    securityName: getCustody(custodyAccountCombinedKey).accountName,
    isin: '',
    securityType: SecurityType.OTHER,
    currency: getDemoCustomer().currency,
    tradeType: value < 0 ? WITHDRAWAL : DEPOSIT,
  };
};

const toPaymentTransaction = (payment: CustodyPayment): SecurityTransaction => {
  const { currency, ...facts } = describePayment(payment);
  const { key, custodyAccountCombinedKey, date, value, shares } = payment;
  return {
    ...facts,
    transactionCombinedKey: key,
    custodyAccountCombinedKey,
    type: paymentNames[facts.tradeType],
    date,
    settlementDate: date,
    quantity: amount(shares?.quantity ?? 0, 0),
    price: money(value, currency),
    hasDetails: false,
  };
};

const byDate = ({ date: first = '' }: SecurityTransaction, { date: second = '' }) =>
  second.localeCompare(first);

export const listCustodyTransactions: MakeReply = () =>
  replyFromRequest((_, request) => {
    const { startDate = '', endDate = '9999' } = request.params ?? {};
    const account = readFromUrl(
      request,
      'LIST_CUSTODY_TRANSACTIONS',
      '[CUSTODY_ACCOUNT_COMBINED_KEY]',
    );
    const trades = listOrders(account).filter(({ isExecuted }) => isExecuted);
    const transactions = [
      ...trades.map(toTransaction),
      ...[...listCustodyPayments(account), ...listDividendPayments(account)].map(
        toPaymentTransaction,
      ),
    ].filter(({ date = '' }) => {
      const day = toDateTimeString(date);
      return day >= startDate && day <= endDate;
    });
    return takePage(transactions.sort(byDate), request);
  });

/** Of what was traded, the bank tells the kind of order in words. */
const orderTypeNames = {
  [SecurityOrderType.INSTANT]: 'Straksordre',
  [SecurityOrderType.LIMIT_ORDER]: 'Limitordre',
  [SecurityOrderType.MARKET]: 'Marked med limit',
  [SecurityOrderType.ORDER]: 'Ordre',
} as const;

export const getSecurityTransactionDetails: MakeReply = () =>
  replyFromRequest((_, request): SecurityTransactionDetails => {
    const order = getOrder(
      readFromUrl(
        request,
        'GET_SECURITY_TRANSACTION_DETAILS',
        '[SECURITY_TRANSACTION_COMBINED_KEY]',
      ),
    );
    const { total, securityName: _name, ...trade } = describeTrade(order);
    const { currency } = getSecurity(order.securityCombinedKey);
    return {
      ...trade,
      transactionCombinedKey: order.orderCombinedKey,
      orderNumber: getOrderNumber(order),
      fees: money(0, currency),
      orderType: orderTypeNames[order.orderType],
      totalPrice: total,
      custodyAccount: getCustody(order.custodyAccountCombinedKey).accountNumber,
      tradeDate: order.orderDate,
      settlementDate: dateUtc(order.orderDate).add(DAYS_TO_SETTLEMENT, 'day').toISOString(),
      brokerage: money(getBrokerage(total.amount.decimalValue), currency),
    };
  });
