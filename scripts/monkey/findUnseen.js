import { Locale } from '../../src/api/types/Locale';
import { getNumberLocale } from '../../src/content/formatting/numberLocales';
import { findAccount } from '../../src/mocks/customer/accounts';
import { findCustody } from '../../src/mocks/customer/custodies';
import { getEInvoices } from '../../src/mocks/customer/eInvoices';
import { getDemoCustomer } from '../../src/mocks/customer/getDemoCustomer';
import {
  getAmounts,
  getCreditAccount,
  getOutbox,
  getPaymentDay,
  getRequest,
} from '../../src/mocks/customer/outbox';
import { findSecurity } from '../../src/mocks/customer/securities';

const getDigits = (text) => text.replace(/\D/g, '');

const showsNumber = (line, number) => getDigits(line).includes(getDigits(number));
const showsText = (line, text) => line.includes(text);
const showsMoney = (line, amount) => {
  const [number] = line.match(/^-?\d[\d\s.]*(,\d+)?/) ?? [''];
  return (
    number && Number(number.replace(/[\s.]/g, '').replace(',', '.')) === Math.abs(Number(amount))
  );
};
const showsDay = (line, day) => {
  const [year, month, date] = day.slice(0, 10).split('-');
  return [year + month + date, date + month + year].includes(getDigits(line));
};
const showsAccount = (line, key) => {
  const account = findAccount(key) ?? findCustody(key);
  return (
    account !== undefined &&
    (line === account.accountName || showsNumber(line, account.accountNumber))
  );
};
const showsSecurity = (line, key) => line.includes(findSecurity(key)?.securityName);
const { currencySymbols } = getNumberLocale(Locale.DA_DK);
const showsCurrency = (line, code) =>
  line.includes(code) ||
  line.includes(currencySymbols[code]) ||
  (code === getDemoCustomer().currency && /\d kr/.test(line));

/** How a screen shows what an order says, by the names in its request. The rest is between app and bank. */
const views = {
  amount: showsMoney,
  quantity: showsMoney,
  value: showsMoney,
  totalAmount: showsMoney,
  limit: showsMoney,
  amountLimit: showsMoney,
  currencyCode: showsCurrency,
  accountCombinedKey: showsAccount,
  fromAccountCombinedKey: showsAccount,
  toAccountCombinedKey: showsAccount,
  custodyAccountCombinedKey: showsAccount,
  debitor: showsAccount,
  securityCombinedKey: showsSecurity,
  accountNumber: showsNumber,
  giroNumber: showsNumber,
  kid: showsNumber,
  ocr: showsNumber,
  transferDate: showsDay,
  paymentDate: showsDay,
  firstPaymentDate: showsDay,
  lastPaymentDate: showsDay,
  transactionNoteSender: showsText,
  transactionNoteReceiver: showsText,
  advisText: showsText,
  messageToPayee: showsText,
};
/** Without them, money goes nowhere. */
const needed = /^(amount|accountCombinedKey|debitor|accountNumber|giroNumber)$/;

const listFacts = (order) =>
  Object.entries(order).flatMap(([name, value]) =>
    value && typeof value === 'object' ? listFacts(value) : [[name, value]],
  );

/** The bank hears only which payments are approved. */
const readPayment = ({ outboxCombinedKey }, screen) => {
  const payment = getOutbox().find(({ key }) => key === outboxCombinedKey);
  if (!payment) {
    return [];
  }
  const { amount, currencyCode } = getAmounts(payment).originalAmount;
  const { accountCombinedKey, transactionNoteSender } = getRequest(payment);
  // Companies read their own text in place of the receiver.
  const isNamed = 'slip' in payment || screen.includes(transactionNoteSender);
  const creditAccount = isNamed ? undefined : getCreditAccount(payment);
  return {
    amount: amount.decimalValue,
    currencyCode,
    accountCombinedKey,
    creditAccount,
    paymentDate: getPaymentDay(payment),
  };
};

/** What comes after them in a list may be drawn only when the customer scrolls there. */
const rowsDrawn = 10;

/** Lists name the sender of an e-invoice, which then says itself how it is paid. */
const isListedInvoice = ({ externalReferences }, screen) =>
  getEInvoices().some(
    ({ eInvoiceId, sender }) =>
      eInvoiceId === externalReferences?.eFaktura && screen.some((line) => line.includes(sender)),
  );

/** What an order says, though the customer didn't see it on the screen that they approved. */
export const findUnseen = (body, screen) => {
  const { outboxItemList, ...order } = JSON.parse(body || '{}');
  if (isListedInvoice(order, screen)) {
    delete order.giroData;
  }
  const payments = outboxItemList?.slice(0, rowsDrawn).map((item) => readPayment(item, screen));
  return listFacts(payments ?? order).flatMap(([name, value]) => {
    const isShown = views[name];
    if (!isShown || (!value && !needed.test(name))) {
      return [];
    }
    return value && screen.some((line) => isShown(line, value)) ? [] : [`${name} "${value}"`];
  });
};
