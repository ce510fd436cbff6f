import {
  type CustodyPage,
  type CustodyScrollKey,
  type EditSecurityPayload,
  type SecurityOrderDetails,
  type TradeFundsPayload,
  type TradeOrder,
  type TradeOrderCosts,
  type TradeOrderPayload,
  TradeOrderPermission,
  TradeOrderStatus,
} from '~/api/types/custody';
import { BundleAuthorizationPermission } from '~/api/types/signing';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getAccountsOf } from '~/mocks/customer/accounts';
import { findCustody, getCustody } from '~/mocks/customer/custodies';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getLatestPrices, getSecurity } from '~/mocks/customer/securities';
import { toSeed } from '~/mocks/customer/toSeed';
import {
  countPieces,
  countWholePieces,
  type DemoTradeOrder,
  getBrokerage,
  getOrder,
  isExpired,
  listOrders,
  placeTradeOrder,
  removeOrder,
  requireCoverOfTrade,
  tradeFunds,
} from '~/mocks/customer/tradeOrders';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

const PAGE_SIZE = 12;

const round = (value: number) => Math.round(value * 100) / 100;

export const createTradeOrder: MakeReply = () =>
  replyFromRequest((order: TradeOrderPayload) => {
    requireCoverOfTrade(countPieces(order));
    return changeWhenSigned(signingBundleOperationStub(), () => placeTradeOrder(order));
  });

const MINUTES_TO_SIGN_EXCHANGE = 15;

/** Funds are exchanged at prices that hold for a while. */
export const exchangeFunds: MakeReply = () =>
  replyFromRequest(() => ({
    ...signingBundleOperationStub({ permissions: [BundleAuthorizationPermission.APPROVE] }),
    expirationDateTime: dateUtc().add(MINUTES_TO_SIGN_EXCHANGE, 'minute').toISOString(),
  }));

export const tradeSwedishFunds: MakeReply = () =>
  replyFromRequest((trade: TradeFundsPayload) => {
    // The component catalogue trades for samples.
    if (findCustody(trade.custodyAccountCombinedKey)) {
      tradeFunds(trade);
    }
    return {};
  });

export const getTradeOrderCosts: MakeReply = () =>
  replyFromRequest((_, { params = {} }): TradeOrderCosts => {
    const { currency } = getDemoCustomer();
    const value = Number(params.amount ?? Number(params.quantity) * Number(params.limitPrice));
    const fee = getBrokerage(value);
    return {
      tradeValue: money(value, currency),
      tradeFee: money(fee, currency),
      total: money(value + fee, currency),
    };
  });

/** The bank's scroll key is where the next page begins. */
export const takePage = <Entry>(entries: readonly Entry[], { params = {} }: MockRequest) => {
  const start = Number(params['scrollKey.seq'] ?? 0);
  const end = start + PAGE_SIZE;
  const hasMoreData = end < entries.length;
  const scrollKey: CustodyScrollKey = { seq: String(end), tms: '0' };
  const page: CustodyPage<Entry> = {
    data: entries.slice(start, end),
    hasMoreData,
    ...(hasMoreData && { scrollKey }),
  };
  return page;
};

export const describeTrade = (order: DemoTradeOrder) => {
  const security = getSecurity(order.securityCombinedKey);
  const { quantity } = order;
  return {
    securityName: security.securityName,
    isin: security.isin,
    securityType: security.securityType,
    tradeType: order.tradeType,
    quantity: amount(quantity, Number.isInteger(quantity) ? 0 : 2),
    total: money(round(quantity * order.price), security.currency),
    price: money(order.price, security.currency),
  };
};

const toTradeOrder = (order: DemoTradeOrder): TradeOrder => {
  const { total, price: _, ...trade } = describeTrade(order);
  const { VIEW, EDIT, DELETE } = TradeOrderPermission;
  return {
    ...trade,
    tradeOrderCombinedKey: order.orderCombinedKey,
    custodyAccountCombinedKey: order.custodyAccountCombinedKey,
    tradeAmount: total,
    totalPrice: total,
    expirationDate: order.expiryDate,
    orderDate: order.orderDate,
    status: isExpired(order) ? TradeOrderStatus.EXPIRED : TradeOrderStatus.ACTIVE,
    permissions: isExpired(order) ? [VIEW] : [VIEW, EDIT, DELETE],
  };
};

export const listCustodyTradeOrders: MakeReply = () =>
  replyFromRequest((_, request) => {
    const account = readFromUrl(
      request,
      'LIST_CUSTODY_TRADE_ORDERS',
      '[CUSTODY_ACCOUNT_COMBINED_KEY]',
    );
    const orders = listOrders(account)
      .filter(({ isExecuted }) => !isExecuted)
      .map(toTradeOrder)
      .filter(({ status }) => status === (request.params?.status ?? status));
    return takePage(orders, request);
  });

export const getOrderNumber = ({ orderCombinedKey }: DemoTradeOrder) =>
  String(Math.abs(toSeed(orderCombinedKey))).padStart(10, '1');

export const getSecurityOrderDetails: MakeReply = () =>
  replyFromRequest((_, request): SecurityOrderDetails => {
    const order = getOrder(
      readFromUrl(request, 'GET_SECURITY_ORDER_DETAILS', '[SECURITY_ORDER_COMBINED_KEY]'),
    );
    const security = getSecurity(order.securityCombinedKey);
    const { total, price, securityName: _name, ...trade } = describeTrade(order);
    const custody = getCustody(order.custodyAccountCombinedKey);
    const [account] = getAccountsOf(custody.agreementCombinedKey);
    return {
      ...trade,
      tradeOrderCombinedKey: order.orderCombinedKey,
      expirationDate: order.expiryDate,
      orderNumber: getOrderNumber(order),
      account,
      custodyAccount: custody.accountNumber,
      tradeOrderType: order.orderType,
      tradeAmount: total,
      status: isExpired(order) ? TradeOrderStatus.EXPIRED : TradeOrderStatus.ACTIVE,
      limitPrice: price,
      currency: security.currency,
      latestPrice: money(getLatestPrices(security).price, security.currency),
    };
  });

const readOrder = (request: MockRequest) =>
  getOrder(readFromUrl(request, 'DELETE_SECURITY_ORDER', '[TRADE_ORDER_COMBINED_KEY]'));

export const deleteSecurityOrder: MakeReply = () =>
  replyFromRequest((_, request) => {
    const order = readOrder(request);
    return changeWhenSigned(signingBundleOperationStub(), () => removeOrder(order));
  });

export const editSecurity: MakeReply = () =>
  replyFromRequest(({ expiryDate, limit, value, quantity }: EditSecurityPayload, request) => {
    const order = readOrder(request);
    const hasNewValue =
      value !== undefined && Number(value) !== round(order.quantity * order.price);
    const price = Number(limit) || order.price;
    const change = {
      expiryDate: expiryDate ? toDateTimeString(expiryDate) : order.expiryDate,
      price,
      quantity: hasNewValue ? countWholePieces(Number(value), price) : Number(quantity),
    };
    requireCoverOfTrade({ ...order, ...change });
    return changeWhenSigned(signingBundleOperationStub(), () => {
      Object.assign(order, change);
    });
  });
