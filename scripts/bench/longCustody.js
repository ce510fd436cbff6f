import { VyxApi } from '../../src/api/client/VyxApi';
import { repeat } from './repeat';

const pageSize = 25;
const timeToAnswer = 100;

const { listSecurities, listCustodyTradeOrders, listCustodyTransactions } = VyxApi.prototype;

VyxApi.prototype.listSecurities = async function (...input) {
  return repeat(await listSecurities.apply(this, input), (index) => ({
    securityCombinedKey: `security-${index}`,
  }));
};

/** Gives 1,000 entries in place of those of the demo, in pages of the size that banks send. */
const inPages = (listFirstPage, key) => {
  let entries;
  return async function ({ 'scrollKey.seq': start = 0, ...payload }, config) {
    const end = Number(start) + pageSize;
    entries ??= repeat((await listFirstPage.call(this, payload, config)).data, (index) => ({
      [key]: `${key}-${index}`,
    }));
    await new Promise((resolve) => setTimeout(resolve, timeToAnswer));
    return {
      data: entries.slice(Number(start), end),
      ...(end < entries.length && { scrollKey: { seq: String(end), tms: '0' } }),
    };
  };
};

VyxApi.prototype.listCustodyTradeOrders = inPages(listCustodyTradeOrders, 'tradeOrderCombinedKey');
VyxApi.prototype.listCustodyTransactions = inPages(
  listCustodyTransactions,
  'transactionCombinedKey',
);
