import './drawnRows';
import '../../src/app/index';
import './longCustody';
import { VyxApi } from '../../src/api/client/VyxApi';
import { refreshAccounts } from '../../src/core/accountHolders/refreshAccounts';
import { createTransactionsReply } from '../../src/mocks/backend/createTransactionsReply';
import { getBookings } from '../../src/mocks/customer/bookings';
import { repeat } from './repeat';

const getDay = (daysAgo) => new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10);

const getTransaction = ({ transaction }) => transaction;

VyxApi.prototype.listTransactions = async (payload) =>
  createTransactionsReply(
    repeat(getBookings(payload.accountCombinedKey).map(getTransaction), (index) => ({
      transactionCombinedKey: String(index),
      bookingDate: getDay(index),
      sortingKey: getDay(index),
    })),
  )(payload);

const listDemoAccounts = VyxApi.prototype.listCustomerAccounts;
let firstName;

VyxApi.prototype.listCustomerAccounts = async function (...input) {
  const reply = await listDemoAccounts.apply(this, input);
  const { accountList } = reply;
  return {
    ...reply,
    accountList: repeat(accountList, (index) => ({
      sortingKey: index + 1,
      // The demo knows only its own accounts: those can be opened.
      ...(index >= accountList.length && { accountCombinedKey: `account-${index}` }),
      ...(index === 0 && firstName && { accountName: firstName }),
    })),
  };
};

window.renameFirstAccount = async (name) => {
  firstName = name;
  window.drawnRows.clear();
  await refreshAccounts();
};

const listDemoPayments = VyxApi.prototype.listPaymentItems;

VyxApi.prototype.listPaymentItems = async function (...input) {
  const { items } = await listDemoPayments.apply(this, input);
  const payments = items.filter(({ outboxItem }) => outboxItem);
  const createKey = (index) => ({ id: String(index), paymentItemCombinedKey: String(index) });
  return { items: repeat(payments, createKey, 500) };
};
