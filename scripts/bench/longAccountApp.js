import '../../src/app/index';
import { VyxApi } from '../../src/api/client/VyxApi';
import {
  createTransactionHistory,
  createTransactionsReply,
} from '../../src/mocks/backend/transactionHistory';

// The demo's accounts have fewer bookings: theirs repeat, one a day.
const getDay = (daysAgo) => new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10);

const createLongHistory = (accountCombinedKey) => {
  const history = createTransactionHistory(accountCombinedKey);
  return Array.from({ length: 1000 }, (_, index) => ({
    ...history[index % history.length],
    transactionCombinedKey: String(index),
    bookingDate: getDay(index),
    sortingKey: getDay(index),
  }));
};

VyxApi.prototype.listTransactions = async (payload) =>
  createTransactionsReply(createLongHistory(payload.accountCombinedKey))(payload);
