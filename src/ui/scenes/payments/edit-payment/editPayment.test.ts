import { waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { PaymentItemDetailsType, PaymentItemSource } from '~/api/types/enums';
import type { PaymentItemDetails } from '~/api/types/paymentItems';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { EditPaymentSagaActions } from '../shared/EditPaymentSagaActions';
import editPaymentSaga from '../shared/editPaymentSaga';

const SUNDAY = '2030-06-02';
const MONDAY = '2030-06-03';
const money = (decimalValue: number, currencyCode: string) => ({
  amount: { decimalValue },
  currencyCode,
});

const edit = (
  details: object,
  dataContext: DataContext,
  { bankDaysStatus = 200, isLoggedOut = false } = {},
) => {
  const { api, adapter } = createMockedVyxApi();
  const bankDaysList = [
    { date: SUNDAY, isBankDay: false },
    { date: MONDAY, isBankDay: true },
  ];
  adapter
    .onGet(tarnTestEndpoints.LIST_BANK_DAYS)
    .reply(bankDaysStatus, { listBankDaysResponse: { bankDaysList } })
    .onPost(tarnTestEndpoints.LIST_BANK_DAYS)
    .reply(bankDaysStatus, { listBankDaysResponse: { bankDaysList } });
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = {} as never;
  queryClient.clear();
  const { store, actions } = createTestStore(editPaymentSaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContext));
  store.dispatch(EditPaymentSagaActions.editPayment(details as PaymentItemDetails));
  if (isLoggedOut) {
    store.dispatch(FlowSagaActions.logout(LogoutCause.MANUAL));
  }
  const find = (type: string) => Object(actions.find((action) => action.type === type));
  return {
    actions,
    getPayload: () => find(AppNavigationActions.NAVIGATE_OVERLAY_REQUEST).config?.payload,
    getError: () => find(ErrorHandlerActions.THROW_ERROR).error,
  };
};

const outbox = (type: string, item: object) => ({
  itemSource: PaymentItemSource.OUTBOX,
  item: { type, ...item },
});
const transfer = outbox(PaymentItemDetailsType.MONEY_TRANSFER, {
  moneyTransfer: {
    outboxCombinedKey: 'key',
    transferDate: SUNDAY,
    amount: 100,
    currencyCode: 'EUR',
  },
});
const giro = (giroData: object) =>
  outbox(PaymentItemDetailsType.GIRO_PAYMENT, { giroPayment: { giroData, paymentDate: SUNDAY } });

test.each([
  [
    'a Danish transfer',
    dataContextMockDK,
    transfer,
    {
      type: 'Domestic',
      domesticTransferType: 'ExternalAccount',
      outboxCombinedKey: 'key',
      values: { transferDate: new Date(MONDAY), amount: 100, currencyCode: 'EUR' },
    },
  ],
  [
    'a Norwegian transfer',
    dataContextMockNO,
    outbox(PaymentItemDetailsType.MONEY_TRANSFER, {
      moneyTransfer: { creditAccount: { accountNumber: '97102041171' } },
    }),
    {
      type: 'InternalNO',
      values: { accountNumber: '97102041171', clearingNumber: '9710' },
    },
  ],
  [
    'a Norwegian transfer of whose receiver only a part is told',
    dataContextMockNO,
    outbox(PaymentItemDetailsType.MONEY_TRANSFER, {
      moneyTransfer: { creditAccount: { accountNumber: '2041171' } },
    }),
    { values: { accountNumber: '2041171', clearingNumber: undefined } },
  ],
  [
    'a scanned bill',
    dataContextMockDK,
    { itemSource: PaymentItemSource.SCAN_PAY, item: { ...transfer.item, voucher: { id: '7' } } },
    { voucher: { id: '7' } },
  ],
  [
    'a Danish slip',
    dataContextMockDK,
    giro({ giroType: '71', giroNumber: '87654321', ocr: '42' }),
    {
      paymentDKGiroTransferType: 'UserInput',
      values: { creditor: '87654321', debitor: '42', transferDate: `${MONDAY}T00:00:00.000Z` },
    },
  ],
  [
    'a Swedish giro',
    dataContextMockSE,
    giro({ giroType: 'PLUSGIRO', giroNumber: '4072185' }),
    {
      paymentSEGiroTransferType: 'UserInput',
      values: { giroNumber: '4072185' },
    },
  ],
  [
    'a Norwegian giro',
    dataContextMockNO,
    giro({ giroNumber: '12345678901' }),
    {
      type: 'ExternalNO',
      values: { giroNumberNO: '12345678901', transferDate: new Date(MONDAY) },
    },
  ],
  [
    'a Swedish e-invoice',
    dataContextMockSE,
    {
      itemSource: PaymentItemSource.EFAKTURASWEDEN,
      item: {
        eInvoiceSe: {
          eInvoiceId: '9',
          agreementCombinedKey: 'a',
          dueDate: SUNDAY,
          amount: money(80.5, 'SEK'),
          senderName: 'Bostadsrättsföreningen Ängen',
          giroData: { giroType: 'UNKNOWN', giroNumber: '50501055', ocr: '' },
        },
      },
    },
    {
      type: 'EFakturaSE',
      externalReferences: { eFaktura: '9' },
      values: {
        amount: 80.5,
        giroType: 'BANKGIRO',
        oCR: undefined,
        transactionNoteSender: 'Bostadsrättsförenin',
      },
    },
  ],
  [
    'a Norwegian e-invoice',
    dataContextMockNO,
    {
      itemSource: PaymentItemSource.EFAKTURA,
      item: {
        eInvoice: {
          eInvoiceId: '9',
          agreementCombinedKey: 'a',
          creditAccountNumber: '12345678901',
          dueDate: SUNDAY,
          amount: money(80.5, 'NOK'),
          minimumAmount: money(20, 'NOK'),
        },
      },
    },
    {
      type: 'EFakturaNO',
      minimumAmount: 20,
      toBankName: 'Kystringen Bompenger',
    },
  ],
])(
  '%s opens in its form, on a day on which it can be paid',
  async (_, dataContext, details, payload) => {
    const { getPayload } = edit(details, dataContext);
    await waitFor(() => expect(getPayload()).toMatchObject(payload));
  },
);

test('without bank days the customer is told, and has to choose the day', async () => {
  const { getPayload, getError } = edit(transfer, dataContextMockDK, { bankDaysStatus: 500 });
  await waitFor(() => expect(getPayload()?.values).toHaveProperty('transferDate', undefined));
  expect(getError()).toBeDefined();
});

test.each([
  ['a slip that the country has no form for', giro({ giroType: 'X' })],
  ['a refused agreement', { itemSource: PaymentItemSource.REJECTED_PAYMENT, item: {} }],
  [
    'an e-invoice without an account',
    {
      itemSource: PaymentItemSource.EFAKTURA,
      item: { eInvoice: { agreementCombinedKey: 'a' } },
    },
  ],
])('%s is reported, and opens nothing', async (_, details) => {
  const { getPayload, getError } = edit(details, dataContextMockSE);
  await waitFor(() => expect(getError()).toBeInstanceOf(Error));
  expect(getPayload()).toBeUndefined();
});

test('nothing opens after a logout', async () => {
  const { getPayload } = edit(transfer, dataContextMockDK, { isLoggedOut: true });
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getPayload()).toBeUndefined();
});

test('nothing else can be begun until the payment is open', async () => {
  const { actions } = edit(transfer, dataContextMockDK);
  const find = (type: string) => actions.findIndex((action) => action.type === type);
  await waitFor(() => expect(find(GlobalActivityActions.REMOVE)).toBeGreaterThan(0));
  expect(find(GlobalActivityActions.REMOVE)).toBeGreaterThan(
    find(AppNavigationActions.NAVIGATE_OVERLAY_REQUEST),
  );
  expect(find(AppNavigationActions.NAVIGATE_OVERLAY_REQUEST)).toBeGreaterThan(0);
});
