import { getBankDay } from '~/api/queries/payments/bankClock';
import type { Receiver } from '~/api/types/receivers';
import {
  NOT_CHOSEN,
  type Step,
  testInAnyOrder,
  type Walk,
  type WalkedForm,
  type Wishes,
} from '~/app/testing/wander';
import { assertExists } from '~/base/assertExists';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { getReceivers } from '~/mocks/customer/receivers';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockFO } from '~/mocks/dataContext/dataContextMockFO';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { paymentForm } from '../testing/paymentForm';

const nobodySaved = { receiverId: undefined, receiverName: undefined, updateReceiver: false };

const payFrom = (key: string, getMore?: (name: string) => Wishes): Step => {
  const { accountName } = getAccount(key);
  return {
    says: `pays from ${accountName}`,
    press: [new RegExp(`^AccountFrom\\S* .*${accountName}\\d`)],
    wants: { accountCombinedKey: key, ...getMore?.(accountName) },
  };
};
const payFromBoth = (getMore?: (name: string) => Wishes) => [
  payFrom(DemoAccount.SALARY, getMore),
  payFrom(DemoAccount.BILLS, getMore),
];

const payOwnAccount = (key: string, ...tab: RegExp[]): Step => {
  const { accountName, accountNumber, accountClearingNumber: clearingNumber } = getAccount(key);
  return {
    says: `pays to ${accountName}`,
    press: [...tab, new RegExp(`^AccountTo\\S* .*${accountName}\\d`)],
    wants: {
      accountNumber,
      clearingNumber,
      transactionNoteSender: `Til ${accountName}`,
      ...nobodySaved,
    },
  };
};

/** Whom the customer has saved, from the first or the last on. */
const paySaved = (
  part: 'moneyTransfer' | 'giroPayment' | 'foreignTransfer',
  places: readonly number[],
  getStep: (receiver: Receiver) => Partial<Step>,
) =>
  places.map((place): Step => {
    const receiver = assertExists(
      getReceivers()
        .filter((one) => one[part])
        .at(place),
    );
    const { id: receiverId, name: receiverName } = receiver;
    const { wants, press = [], ...step } = getStep(receiver);
    return {
      says: `pays ${receiverName}`,
      press: [...press, new RegExp(`^ *\\S{1,2}${receiverName}`)],
      wants: { receiverId, receiverName, updateReceiver: true, ...wants },
      ...step,
    };
  });

const write = (label: string, field: string, text: string, more?: Wishes): Step => ({
  says: text ? `writes "${text}" as ${label}` : `clears ${label}`,
  press: [new RegExp(`^ *${label}`)],
  types: { [label]: text },
  wants: { [field]: text, ...more },
});

/** From a list on a screen of its own. */
const choose = (
  says: string,
  row: RegExp,
  options: Readonly<Record<string, string>>,
  field: string,
) =>
  Object.entries(options).map(
    ([label, value]): Step => ({
      says: `${says} "${label}"`,
      press: [row, new RegExp(`^\\S* *${label}`)],
      wants: { [field]: value },
    }),
  );

const ownText: Step = {
  ...write('Egen tekst', '', 'Sommer'),
  wants: {},
  keeps: { transactionNoteSender: 'Sommer' },
};

/** The last one of the month: however often it is chosen, it stays within the year that the bank takes. */
const chooseDay: Step = {
  says: 'chooses the last day of the month',
  press: [/^ Kalender, /, /^ .* \d{4} (2\d|3[01])$/, /^\S* *Godkend$/],
};

const getTransferSteps = ({ wishes }: Walk) => [
  ...payFromBoth(),
  ...[DemoAccount.BILLS, DemoAccount.GROCERIES]
    .map((key) => payOwnAccount(key, /^ *Egne konti$/))
    // The chosen one can't be chosen again.
    .filter(({ wants }) => wants?.accountNumber !== wishes.accountNumber),
  ...paySaved('moneyTransfer', [1, 2], ({ moneyTransfer }) => ({
    press: [/^ *Gemte konti$/],
    wants: {
      accountNumber: moneyTransfer?.creditAccount.number,
      clearingNumber: moneyTransfer?.creditAccount.clearingNumber,
      transactionNoteSender: undefined,
    },
  })),
  {
    says: 'types an account',
    press: [/Kontonr\./],
    types: { 'Reg nr.': '9712', 'Kontonr.': '0000123456' },
    wants: {
      accountNumber: '0000123456',
      clearingNumber: '9712',
      transactionNoteSender: undefined,
      ...nobodySaved,
    },
  },
  write('Tekst til modtager', 'transactionNoteReceiver', 'Tak'),
  write('Tekst til modtager', 'transactionNoteReceiver', ''),
  chooseDay,
];

const request = {
  action: 'POST',
  amount: NOT_CHOSEN,
  acceptDuplicate: false,
  updateReceiver: false,
};
const transfer = {
  ...request,
  accountCombinedKey: NOT_CHOSEN,
  accountNumber: NOT_CHOSEN,
  clearingNumber: NOT_CHOSEN,
  paymentSpeedOptions: 'NORMAL',
};
const slip = { ...request, accountCombinedKey: NOT_CHOSEN, giroNumber: NOT_CHOSEN };
const invoice = { ...slip, amount: 250, updateReceiver: undefined, eFaktura: 'invoice' };
const openedInvoice = {
  payloadType: 'normal',
  externalReferences: { eFaktura: 'invoice' },
} as const;
const invoiceValues = { amount: 250, transferDate: getBankDay() };

const forms: Readonly<Record<string, WalkedForm>> = {
  'a Danish transfer': paymentForm({
    seed: 1,
    dataContext: dataContextMockDK,
    tab: /^ *Overfør$/,
    wants: { ...transfer, currencyCode: 'DKK' },
    getSteps: getTransferSteps,
  }),
  'a Danish slip': paymentForm({
    seed: 2,
    dataContext: dataContextMockDK,
    tab: /^ *Indbetalingskort$/,
    wants: { ...slip, giroType: NOT_CHOSEN },
    getSteps: () => [
      ...payFromBoth(),
      ...paySaved('giroPayment', [0, 1], ({ name, giroPayment }) => ({
        types: { Debitor: '000000000000042' },
        wants: {
          ...giroPayment?.giroData,
          ocr: '000000000000042',
          transactionNoteSender: `Til ${name}`,
        },
      })),
      ownText,
    ],
  }),
  'a payment abroad': paymentForm({
    seed: 10,
    dataContext: dataContextMockDK,
    tab: /^ *Udland$/,
    wants: {
      ...request,
      debitor: NOT_CHOSEN,
      accountNumber: NOT_CHOSEN,
      name: NOT_CHOSEN,
      address: NOT_CHOSEN,
      countryCode: NOT_CHOSEN,
      messageToPayee: NOT_CHOSEN,
      costType: 'Shared',
      currencyCode: 'DKK',
      transferDate: getBankDay(),
      transferPriority: 'Ordinary',
    },
    getSteps: ({ wishes }) => [
      ...payFromBoth().map((step) => ({
        ...step,
        wants: { debitor: step.wants?.accountCombinedKey },
      })),
      ...paySaved('foreignTransfer', [0, 1], ({ name, foreignTransfer }) => ({
        wants: {
          accountNumber: foreignTransfer?.accountNumber,
          name: foreignTransfer?.recipientName,
          address: foreignTransfer?.address?.join(),
          countryCode: foreignTransfer?.countryCode,
          costType: foreignTransfer?.costType,
          receiverName: name,
        },
      })),
      {
        says: 'types an account',
        press: [/IBAN eller kontonummer/],
        types: { 'IBAN eller kontonummer': 'DE89370400440532013000' },
        wants: { accountNumber: 'DE89370400440532013000' },
      },
      {
        says: 'types the account of May, and saves her',
        press: [/IBAN eller kontonummer/, ...(wishes.receiverName ? [] : [/Gem modtager/])],
        types: { Navn: 'May', 'IBAN eller kontonummer': 'DE12210000000012345678' },
        wants: {
          accountNumber: 'DE12210000000012345678',
          receiverId: undefined,
          receiverName: 'May',
          updateReceiver: true,
          // Nothing that was saved with somebody else goes to her.
          ...(Boolean(wishes.receiverId) && {
            name: NOT_CHOSEN,
            address: NOT_CHOSEN,
            countryCode: NOT_CHOSEN,
            messageToPayee: NOT_CHOSEN,
          }),
        },
      },
      ...[
        choose('pays in', /^selectCurrency/, { DKK: 'DKK', EUR: 'EUR' }, 'currencyCode'),
        choose(
          'wants that',
          /^ *Omkostningsfordeling/,
          { 'Afsender betaler': 'SenderPays', 'Afsender og modtager deler': 'Shared' },
          'costType',
        ),
        {
          says: 'tells who gets the money',
          press: [/^ *Modtager/, /Vælg land/, /Austria/],
          types: { 'Modtagers navn': 'May Olsen', Adresse: 'Ring 2' },
          wants: {
            name: 'May Olsen',
            // The other lines stay as they were.
            address: String(wishes.address).replace(/^[^,]*/, 'Ring 2'),
            countryCode: 'AT',
          },
        },
        write('Meddelelse til modtager', 'messageToPayee', 'Tak'),
      ]
        .flat()
        .map((step) => ({ ...step, staysOpen: true })),
    ],
  }),
  'a Faroese transfer': paymentForm({
    seed: 3,
    dataContext: dataContextMockFO,
    tab: /^ *Overfør$/,
    wants: { ...transfer, currencyCode: 'DKK' },
    getSteps: getTransferSteps,
  }),
  'a Norwegian transfer of a sum': paymentForm({
    seed: 4,
    dataContext: dataContextMockNO,
    // As the sum of selected bookings is transferred.
    payload: { type: PaymentTransferType.UNDETERMINED, values: { amount: 250 } },
    wants: { ...transfer, amount: 250, currencyCode: 'NOK' },
    getSteps: () => [
      ...payFromBoth((name) => ({ transactionNoteReceiver: `Fra ${name}` })),
      payOwnAccount(DemoAccount.BILLS),
      payOwnAccount(DemoAccount.GROCERIES),
      ownText,
      chooseDay,
    ],
  }),
  'a Norwegian payment': paymentForm({
    seed: 5,
    dataContext: dataContextMockNO,
    tab: /^ *Betaling$/,
    wants: { ...slip, paymentSpeedOptions: 'NORMAL' },
    getSteps: () => [
      ...payFromBoth(),
      ...paySaved('giroPayment', [0, -1], ({ name, giroPayment: { giroData } = {} }) => ({
        wants: {
          giroNumber: giroData?.giroNumber,
          kid: giroData?.kid,
          ...(giroData?.kid && { advisText: undefined }),
          transactionNoteSender: `Til ${name}`.slice(0, 20),
        },
      })),
      write('KID', 'kid', '7152634015', { advisText: undefined }),
      write('Meddelande', 'advisText', 'Tak', { kid: undefined }),
      chooseDay,
    ],
  }),
  'a Norwegian e-invoice': paymentForm({
    seed: 9,
    dataContext: dataContextMockNO,
    payload: {
      ...openedInvoice,
      type: PaymentTransferType.EFAKTURA_NO,
      values: { ...invoiceValues, giroNumberNO: '97102041171', kid: '4071826343' },
    },
    wants: {
      ...invoice,
      giroNumber: '97102041171',
      kid: '4071826343',
      paymentSpeedOptions: 'NORMAL',
    },
    getSteps: () => [...payFromBoth(), chooseDay],
  }),
  'a Swedish transfer': paymentForm({
    seed: 6,
    dataContext: dataContextMockSE,
    tab: /^ *Overfør$/,
    wants: { ...transfer, currencyCode: 'SEK' },
    getSteps: getTransferSteps,
  }),
  'a Swedish giro': paymentForm({
    seed: 8,
    dataContext: dataContextMockSE,
    tab: /^ *Betalning$/,
    wants: { ...slip, giroType: NOT_CHOSEN },
    getSteps: () => [
      ...payFromBoth(),
      ...paySaved('giroPayment', [0, 2], ({ giroPayment }) => ({
        wants: { ocr: undefined, advisText: undefined, ...giroPayment?.giroData },
      })),
      write('OCR', 'ocr', '1234567', { advisText: undefined }),
      write('Meddelande', 'advisText', 'Tack', { ocr: undefined }),
      chooseDay,
    ],
  }),
  'a Swedish e-invoice': paymentForm({
    seed: 7,
    dataContext: dataContextMockSE,
    payload: {
      ...openedInvoice,
      type: PaymentTransferType.EFAKTURA_SE,
      values: { ...invoiceValues, giroNumber: '50501055', giroType: 'BANKGIRO', oCR: '407182634' },
    },
    wants: { ...invoice, giroNumber: '50501055', giroType: 'BANKGIRO', ocr: '407182634' },
    getSteps: () => [...payFromBoth(), chooseDay],
  }),
};

testInAnyOrder(forms);
