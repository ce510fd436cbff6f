import { screen, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { dateUtc } from '~/base/helpers/dates';
import type { DataContext } from '~/content/dataContext/DataContext';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { EditPaymentSagaActions } from '../shared/EditPaymentSagaActions';
import editPaymentSaga from '../shared/editPaymentSaga';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { approve, flipSwitch, press } from '../testing/openPayment';

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

const { EXTERNAL_ACCOUNT } = PaymentDomesticTransferType;
const nextWednesday = dateUtc(getBankDay()).day(10).format('YYYY-MM-DD');
const payment = { amount: 75.5, accountFrom: DemoAccount.SALARY, receiverId: 2 };
const transfer = {
  ...payment,
  accountNumber: '0061820337',
  clearingNumber: '9713',
  transferDate: nextWednesday,
  moneyTransferPaymentSpeed: 'EXPRESS',
  transactionNoteSender: 'Til Mette',
  transactionNoteReceiver: 'Fra Karen',
};

/** Payments abroad stop where something can have to be filled in anew. */
const openApproval = async ({ type }: PaymentPayload) => {
  if (type === PaymentTransferType.FOREIGN) {
    await screen.findByText('Hafen Keramik GmbH');
    await press('Næste');
  }
};

/** A request without what tells the first time from the second. */
const getEntries = (request: object) =>
  JSON.parse(
    JSON.stringify(request, (key, value) =>
      ['action', 'outboxCombinedKey'].includes(key) ? undefined : value,
    ),
  );

type Operation = 'createMoneyTransfer' | 'createGiroPayment' | 'createForeignTransfer';

test.each<[string, DataContext, Operation, PaymentPayload]>([
  [
    'Danish transfer',
    dataContextMockDK,
    'createMoneyTransfer',
    {
      type: PaymentTransferType.DOMESTIC,
      domesticTransferType: EXTERNAL_ACCOUNT,
      externalReferences: { eFaktura: '9' },
      values: {
        ...transfer,
        creditorReference: 'RF18',
        endToEndReference: '2207',
        longAdvisText: 'Regning 2207',
      },
    },
  ],
  [
    'Swedish transfer',
    dataContextMockSE,
    'createMoneyTransfer',
    {
      type: PaymentTransferType.DOMESTIC,
      domesticTransferType: EXTERNAL_ACCOUNT,
      values: transfer,
    },
  ],
  [
    'Danish slip',
    dataContextMockDK,
    'createGiroPayment',
    {
      type: PaymentTransferType.PAYMENT_SLIP,
      values: {
        ...payment,
        transferDate: nextWednesday,
        giroType: '73',
        creditor: '83220917',
        giroDkName: 'Asta Holm',
        giroDkAddressLine1: 'Elmevej 4',
        giroDkAddressLine2: '2. th.',
        giroDkPostalCode: '4300',
        giroDkCity: 'Holbæk',
        giroDkNoteReceiver: 'Kunde 40718',
        giroDkNoteSender: 'Forsikring',
      },
    },
  ],
  [
    'Swedish giro',
    dataContextMockSE,
    'createGiroPayment',
    {
      type: PaymentTransferType.PAYMENT_SLIP,
      values: {
        ...payment,
        transferDate: nextWednesday,
        giroType: 'BANKGIRO',
        giroNumber: '50501055',
        oCR: '407182634',
        transactionNoteSender: 'El',
      },
    },
  ],
  [
    'Norwegian payment',
    dataContextMockNO,
    'createGiroPayment',
    {
      type: PaymentTransferType.EXTERNAL_NO,
      domesticTransferType: EXTERNAL_ACCOUNT,
      values: {
        ...payment,
        transferDate: nextWednesday,
        giroNumberNO: '97102041175',
        kid: '4071826343',
        transactionNoteSender: 'Strøm',
      },
    },
  ],
  [
    'payment abroad',
    dataContextMockDK,
    'createForeignTransfer',
    {
      type: PaymentTransferType.FOREIGN,
      requestInitialPanelIndex: 4,
      values: {
        ...payment,
        currencyCode: 'EUR',
        transferDate: nextWednesday,
        costType: 'SenderPays',
        recipient_accountNumber: 'DE12210000000012345678',
        recipient_bank_bicSwift: 'KIELDEHH',
        recipient_name: 'Hafen Keramik GmbH',
        recipient_address: ['Hafenstraße 12'],
        recipient_countryCode: 'DE',
        messageToPayee: 'Rechnung 2207',
        ownText: 'Fliser',
      },
    },
  ],
])('a %s that was saved for later is sent as it was', async (_, dataContext, name, payload) => {
  const { send } = await openMainArea({ dataContext, routines: [editPaymentSaga] });
  const api = assertExists(VyxApiProvider.api);
  const create = jest.spyOn(api, name);
  await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)));
  await openApproval(payload);
  await flipSwitch(/^Gem til senere/);
  await press('Gem');
  await waitFor(() => expect(create).toHaveBeenCalledTimes(1));
  const taken = await create.mock.results[0]?.value;
  const { outboxCombinedKey } = taken;

  await send(AppNavigationActions.closeOverlay());
  const details = await api.getPaymentItemDetails({ paymentItemCombinedKey: outboxCombinedKey });
  await send(EditPaymentSagaActions.editPayment(details));
  await openApproval(payload);
  await screen.findAllByText('Gem til senere');
  await approve();
  await waitFor(() => expect(create).toHaveBeenCalledTimes(2));
  const [[saved], [sent]] = create.mock.calls as unknown as [[object], [object]];
  expect([saved, sent]).toMatchObject([{ action: 'SAVE' }, { action: 'POST' }]);
  expect(JSON.stringify(sent)).toContain(outboxCombinedKey);
  // The bank knows itself what it is called.
  const { recipient_bank_bicSwift, ...entered } = payload.values ?? {};
  for (const value of Object.values(entered)) {
    expect(JSON.stringify(saved)).toContain(JSON.stringify(value));
  }
  expect(getEntries(sent)).toEqual(getEntries(saved));
});
