import { NOT_CHOSEN, type Step, testInAnyOrder, type Walk } from '~/app/testing/wander';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';

const { SALARY, BILLS, GROCERIES } = DemoAccount;
const { navigateOverlayRequest } = AppNavigationActions;

/** The row of that label, whatever it says. */
const row = (label: string) => new RegExp(`^\\S* *${label}`);

/** Where another account can be chosen, the chosen one can't. */
const payFromAnother = (field: string, { wishes }: Walk) =>
  [SALARY, BILLS]
    .filter((key) => key !== wishes[field])
    .map((key): Step => {
      const { accountName } = getAccount(key);
      return {
        says: `pays from ${accountName}`,
        press: [row('Fra konto'), new RegExp(`${accountName}\\d`)],
        wants: { [field]: key },
      };
    });

const write = (label: string, field: string, text: string): Step => ({
  says: `writes "${text}" as ${label}`,
  press: [row(label)],
  types: { [label]: text },
  wants: { [field]: text },
});

const typeAmount = (label: string, { wishes }: Walk): readonly Step[] => {
  const amount = (Number(wishes.amount) || 0) * 10 + 1;
  return amount < 100_000
    ? [
        {
          says: `makes it ${amount}`,
          press: [row(label), /^numKeyboard1 /, /^rightButtonId /],
          wants: { amount },
        },
      ]
    : [];
};

const transferTo = (key: string): Step => {
  const { accountName, accountNumber, accountClearingNumber: clearingNumber } = getAccount(key);
  return {
    says: `pays to ${accountName}`,
    press: [row('Modtagers konto'), new RegExp(`${accountName}\\d`)],
    wants: { accountNumber, clearingNumber },
  };
};

testInAnyOrder({
  'a recurring transfer': {
    seed: 1,
    isFlat: true,
    dataContext: dataContextMockDK,
    open: navigateOverlayRequest(SceneProcedures.recurringTransferCreateScene()),
    next: row('Opret'),
    endpoints: ['CREATE_RECURRING_AGREEMENT'],
    wants: {
      amount: NOT_CHOSEN,
      debitor: NOT_CHOSEN,
      accountNumber: NOT_CHOSEN,
      clearingNumber: NOT_CHOSEN,
      frequency: NOT_CHOSEN,
      firstPaymentDate: NOT_CHOSEN,
    },
    getSteps: (walk) => [
      ...payFromAnother('debitor', walk),
      transferTo(BILLS),
      transferTo(GROCERIES),
      ...typeAmount('Beløb', walk),
      {
        says: 'pays each month',
        press: [row('Betalingsinterval'), /Hver måned/],
        wants: { frequency: 'EveryMonth' },
      },
      {
        says: 'pays each week',
        press: [row('Betalingsinterval'), /Hver uge/],
        wants: { frequency: 'EveryWeek' },
      },
      write('Tekst på egen konto', 'transactionNoteSender', 'Husleje'),
      write('Tekst til modtager', 'transactionNoteReceiver', 'Tak'),
      {
        says: 'begins a month later',
        press: [row('Startdato'), /Næste måned/, /^ .* \d{4} (2\d|3[01])$/],
        wants: { firstPaymentDate: 'the day that is seen' },
      },
    ],
  },
  'a Betalingsservice agreement': {
    seed: 1,
    isFlat: true,
    dataContext: dataContextMockDK,
    open: navigateOverlayRequest(SceneProcedures.createBsAgreementScene()),
    endpoints: ['CREATE_BS_AGREEMENT'],
    wants: {
      debitor: NOT_CHOSEN,
      creditor: NOT_CHOSEN,
      debitorGroup: NOT_CHOSEN,
      customer: NOT_CHOSEN,
    },
    getSteps: (walk) => [
      ...payFromAnother('debitor', walk),
      write('PBS-nummer', 'creditor', '1234567'),
      write('PBS-nummer', 'creditor', '7654321'),
      write('Debitorgruppenummer', 'debitorGroup', '00001'),
      write('Kundenummer', 'customer', '4071826'),
    ],
  },
  'a Norwegian agreement': {
    seed: 1,
    isFlat: true,
    dataContext: dataContextMockNO,
    open: navigateOverlayRequest(SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene()),
    next: row('Opret'),
    endpoints: ['CREATE_AVTALE_GIRO_AGREEMENT'],
    wants: {
      debitor: NOT_CHOSEN,
      accountNumber: NOT_CHOSEN,
      clearingNumber: NOT_CHOSEN,
      kid: NOT_CHOSEN,
      ownText: NOT_CHOSEN,
    },
    getSteps: (walk) => [
      ...payFromAnother('debitor', walk),
      ...['97102041171', '97102051266'].map(
        (accountNumber): Step => ({
          says: `is billed by ${accountNumber}`,
          press: [row('Kontonummer')],
          types: { 'Skriv modtaker': accountNumber },
          wants: { accountNumber, clearingNumber: '9710' },
        }),
      ),
      write('KID', 'kid', '4071826343'),
      write('KID', 'kid', '7152634015'),
      { ...write('Beløpsgrense', 'amountLimit', '2500,75'), wants: { amountLimit: 2500.75 } },
      { ...write('Beløpsgrense', 'amountLimit', ''), wants: { amountLimit: undefined } },
      write('Egen tekst', 'ownText', 'Strøm'),
    ],
  },
  'a Swedish agreement': {
    seed: 1,
    isFlat: true,
    dataContext: dataContextMockSE,
    open: navigateOverlayRequest(SceneProcedures.paymentAgreementAutoGiroCreateEditScene()),
    next: row('Opret'),
    endpoints: ['CREATE_AUTO_GIRO_AGREEMENT'],
    wants: { accountCombinedKey: NOT_CHOSEN, bgNumber: NOT_CHOSEN },
    getSteps: (walk) => [
      ...payFromAnother('accountCombinedKey', walk),
      write('Bankgironummer', 'bgNumber', '53301928'),
      // What is typed takes the place of the search.
      ...(walk.wishes.bgNumber === NOT_CHOSEN
        ? [
            {
              says: 'looks for a creditor',
              press: [
                row('Bankgironummer'),
                /Find Bankgironummer$/,
                /Branche/,
                /El och energi/,
                /Eklysa Energi/,
              ],
              wants: { bgNumber: '50501055' },
            },
          ]
        : []),
    ],
  },
});
