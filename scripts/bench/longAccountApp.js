import '../../src/app/index';
import { VyxApi } from '../../src/api/client/VyxApi';
import {
  createTransactionHistory,
  createTransactionsReply,
} from '../../src/mocks/testing/createTransactionHistory';

// The demo's accounts have a single page of bookings.
const reply = createTransactionsReply(createTransactionHistory(1000));
VyxApi.prototype.listTransactions = async (payload) => reply(payload);
