import { Country } from '~/api/types/Country';
import { PaymentItemSource } from '~/api/types/enums';
import {
  type CreateGiroPaymentRequest,
  type CreateMoneyTransferRequest,
  PaymentAction,
} from '~/api/types/payments';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getAccount } from './accounts';
import { createAccountNumber } from './bankNumbers';
import { DemoAccount, type DemoContact } from './DemoCustomer';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { payForeignSupplier } from './foreignSupplier';
import { getDemoCustomer } from './getDemoCustomer';
import { getReceivers } from './receivers';

const EMPLOYEES = 24;

const noMoneyTexts: Record<DemoCountry, string> = {
  [Country.DK]: 'Der er ikke penge nok på kontoen',
  [Country.FO]: 'Ikki er nóg mikið á kontuni',
  [Country.NO]: 'Det er ikke nok penger på kontoen',
  [Country.SE]: 'Det finns inte tillräckligt med pengar på kontot',
};

export const getNoMoneyText = () => noMoneyTexts[getDemoCountry()];

const closedAccountTexts: Record<DemoCountry, string> = {
  [Country.DK]: 'Modtagerens konto er lukket',
  [Country.FO]: 'Kontan hjá móttakaranum er stongd',
  [Country.NO]: 'Mottakerens konto er avsluttet',
  [Country.SE]: 'Mottagarens konto är avslutad',
};

export const getClosedAccountText = () => closedAccountTexts[getDemoCountry()];

const getDay = (daysAhead: number) => toDateTimeString(dateUtc().add(daysAhead, 'day').valueOf());

const order = (accountCombinedKey: DemoAccount, amount: number, transactionNoteSender: string) => ({
  action: PaymentAction.SAVE,
  accountCombinedKey,
  amount,
  acceptDuplicate: false,
  transactionNoteSender,
});

type To = Pick<DemoContact, 'accountNumber' | 'clearingNumber'> & { readonly name?: string };

const transfer = (
  daysAhead: number,
  { accountNumber, clearingNumber, name }: To,
  payment: ReturnType<typeof order>,
): { readonly transfer: CreateMoneyTransferRequest } => ({
  transfer: {
    ...payment,
    receiverName: name,
    creditAccount: { accountNumber, clearingNumber },
    currencyCode: getDemoCustomer().currency,
    transferDate: getDay(daysAhead),
  },
});

const slip = (
  daysAhead: number,
  receiverName: string,
  payment: ReturnType<typeof order>,
): { readonly slip: CreateGiroPaymentRequest } => {
  const receiver = getReceivers().find(({ name }) => name === receiverName);
  const { giroData } = assertExists(receiver?.giroPayment, 'Expected a creditor of the demo');
  return { slip: { ...payment, receiverName, giroData, paymentDate: getDay(daysAhead) } };
};

/** Only Danish banks read photos of bills. */
const createScannedBills = () => {
  const { electricity } = getDemoCustomer().creditors;
  return getDemoCountry() === Country.DK
    ? [
        {
          ...slip(8, electricity, order(DemoAccount.SALARY, 1875, electricity)),
          source: PaymentItemSource.SCAN_PAY,
        },
      ]
    : [];
};

/** Two were refused. Of the other, the receiver's bank hasn't said what has become of it. */
const createReturnedPayments = () => {
  const { contacts, texts } = getDemoCustomer();
  const source = PaymentItemSource.REJECTED_PAYMENT;
  return [
    {
      ...transfer(-1, contacts.friends[0], order(DemoAccount.SALARY, 640, texts.hotel)),
      source,
      refusal: getClosedAccountText(),
    },
    {
      ...transfer(-1, contacts.friends[2], order(DemoAccount.SALARY, 2000, texts.holidayHome)),
      source,
    },
    {
      abroad: {
        action: PaymentAction.SAVE,
        acceptDuplicate: false,
        foreignTransfer: {
          ...payForeignSupplier(480),
          debitor: DemoAccount.COMPANY,
          transferDate: getDay(-1),
        },
      },
      source,
      refusal: getClosedAccountText(),
    },
  ];
};

/** What the customer and their companies have made out, and nobody has approved yet. */
export const createWaitingPayments = () => {
  const { contacts, creditors, texts } = getDemoCustomer();
  const { SALARY, SAVINGS, COMPANY, SECOND_COMPANY } = DemoAccount;
  const savings = getAccount(SAVINGS);
  const wages = Array.from({ length: EMPLOYEES }, (_, index) =>
    transfer(
      4,
      {
        accountNumber: createAccountNumber(getDemoCountry(), '9713', 310_254 + 7013 * index),
        clearingNumber: '9713',
      },
      order(SECOND_COMPANY, 21_400 + 650 * (index % 5), `${texts.wages} ${101 + index}`),
    ),
  );
  return [
    slip(1, creditors.phone, order(SALARY, 349, creditors.phone)),
    transfer(2, contacts.friends[1], order(SALARY, 1250, texts.hotel)),
    transfer(
      2,
      { ...savings, clearingNumber: savings.accountClearingNumber },
      order(SALARY, 1500, texts.toSavings),
    ),
    transfer(6, contacts.friends[2], order(SALARY, 96_000, texts.holidayHome)),
    ...createReturnedPayments(),
    ...createScannedBills(),
    // Nobody has approved it in time.
    transfer(-4, contacts.clients[0], order(COMPANY, 2180, texts.invoice)),
    slip(3, creditors.electricity, order(COMPANY, 6842.5, creditors.electricity)),
    transfer(3, contacts.clients[1], order(COMPANY, 12_400, texts.invoice)),
    ...wages,
  ];
};
