import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type MockAdapter from 'axios-mock-adapter';
import type { RequestHandler } from 'axios-mock-adapter';
import { all, call, take } from 'typed-redux-saga';
import { endCustomerSession } from '~/api/client/customerSession';
import { templatePathToRegex } from '~/api/client/urls';
import { getVyxApi } from '~/api/provider/getVyxApi';
import tinkCredentialsSaga from '~/api/requests/aggregatedAccounts/tinkCredentialsSaga';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { sleep } from '~/base/helpers/sleep';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SceneType } from '~/content/dataContext/SceneType';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { type MainTabRouteName, N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { resetDemo } from '~/mocks/customer/keep';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { psd2Saga } from '~/ui/scenes/aggregated-accounts/shared/psd2Saga';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import errorHandlerSaga from './errorHandlerSaga';

const { N5_ACTION_CENTER_TAB, N5_MENU_TAB } = N5MainTabNavigationRoutes;
const {
  BLOCK_NORWAY_BANK_ID,
  DELETE_BS_AGREEMENT,
  DELETE_PAYMENT_ITEM,
  DELETE_RECEIVER,
  DELETE_TINK_CREDENTIALS,
  EINVOICE_CREDITOR_BLOCK,
  INIT_SIGN,
  LIST_EINVOICE_AGREEMENTS,
  LIST_PAYMENTS_FILES_OPERATIONS,
  REJECT_PAYMENTS_FILE_OPERATION,
  REMOVE_E_INVOICE_SE_CREDITOR,
  REMOVE_TOKEN_PAYMENT_CARD,
  UPDATE_EINVOICE_AGREEMENT,
} = tarnTestEndpoints;

const applePay = {
  name: SitecoreFeatureFlagName.APPLE_PAY,
  status: SitecoreFeatureFlagStatus.ENABLED,
};
const contentWithApplePay = {
  ...dataContextMockDK,
  features: [...dataContextMockDK.features.filter(({ name }) => name !== applePay.name), applePay],
};

type Control = { name: RegExp; role?: string };
type Row = {
  what: string;
  content: DataContext;
  tab?: MainTabRouteName;
  scene: SceneConfig;
  control: Control;
  answers: readonly string[];
  request: (bank: MockAdapter) => RequestHandler;
  prepareBank?: (bank: MockAdapter) => void;
};

/** Whatever is sent from a screen that doesn't wait for the answer. */
const rows: readonly Row[] = [
  {
    what: 'the deletion of a payment in the outbox',
    content: dataContextMockDK,
    tab: N5_ACTION_CENTER_TAB,
    scene: SceneProcedures.outboxPaymentScene(),
    control: { name: /^Vælg, / },
    answers: ['Slet'],
    request: (bank) => bank.onPost(DELETE_PAYMENT_ITEM),
  },
  {
    what: 'the deletion of a payment file',
    content: dataContextMockDK,
    tab: N5_ACTION_CENTER_TAB,
    scene: SceneProcedures.paymentFilesScene(),
    control: { name: /^Vælg, / },
    answers: ['Slet'],
    request: (bank) => bank.onPost(templatePathToRegex(REJECT_PAYMENTS_FILE_OPERATION)),
    prepareBank: (bank) =>
      bank.onPost(LIST_PAYMENTS_FILES_OPERATIONS).reply(200, {
        operations: ['a', 'b'].map((operationId) => ({
          operationId,
          createdTimestamp: '2099-01-04',
        })),
      }),
  },
  {
    what: 'the deletion of a saved receiver',
    content: dataContextMockDK,
    scene: MutedSceneProcedures.receiversList({ payloadType: PaymentPayloadType.SHORTCUT }),
    control: { name: /^Muligheder / },
    answers: ['Slet'],
    request: (bank) => bank.onDelete(templatePathToRegex(DELETE_RECEIVER)),
  },
  {
    what: 'the removal of a card from a wallet',
    content: contentWithApplePay,
    scene: MutedSceneProcedures.paymentCardDetailsScene({ cardCombinedKey: 'card-2' }),
    control: { name: /^Fjern$/ },
    answers: ['Fjern'],
    request: (bank) => bank.onPost(REMOVE_TOKEN_PAYMENT_CARD),
  },
  {
    what: 'the blocking of a BankID',
    content: dataContextMockNO,
    scene: SceneProcedures.bankIdScene(),
    control: { name: /^Block BankID$/ },
    answers: ['Block'],
    request: (bank) => bank.onPost(BLOCK_NORWAY_BANK_ID),
  },
  {
    what: 'the blocking of a sender of e-invoices',
    content: dataContextMockNO,
    scene: SceneProcedures.eFakturaAgreementsListScene(),
    control: { name: /./, role: 'switch' },
    answers: ['Deaktiver'],
    request: (bank) => bank.onPatch(EINVOICE_CREDITOR_BLOCK),
  },
  {
    what: 'the end of all e-invoices',
    content: dataContextMockNO,
    scene: SceneProcedures.eFakturaAgreementsListScene(),
    control: { name: /^Velg, / },
    answers: ['Deaktiver Alltid eFaktura', 'Deaktiver'],
    request: (bank) => bank.onPut(UPDATE_EINVOICE_AGREEMENT),
  },
  {
    what: 'their activation',
    content: dataContextMockNO,
    scene: SceneProcedures.eFakturaAgreementsListScene(),
    control: { name: /^Aktiver$/ },
    answers: [],
    request: (bank) => bank.onPut(UPDATE_EINVOICE_AGREEMENT),
    prepareBank: (bank) =>
      bank.onPost(LIST_EINVOICE_AGREEMENTS).reply(200, {
        agreements: [{ agreementCombinedKey: 'agreement', isSignedUp: true }],
      }),
  },
  {
    what: 'the removal of a Swedish sender',
    content: dataContextMockSE,
    scene: SceneProcedures.eFakturaSEAgreementsListScene(),
    control: { name: /^Deaktiver, / },
    answers: ['Deaktiver'],
    request: (bank) => bank.onDelete(templatePathToRegex(REMOVE_E_INVOICE_SE_CREDITOR)),
  },
  {
    what: 'the end of a connection to another bank',
    content: dataContextMockDK,
    scene: SceneProcedures.psd2SignupAdditionalBanksScene(),
    control: { name: / Bank$/ },
    answers: ['Slet'],
    request: (bank) => bank.onDelete(templatePathToRegex(DELETE_TINK_CREDENTIALS)),
  },
];

/** As in the app, once there is content. */
function* connectBanks() {
  yield* take(SitecoreApiSagaActions.DATA_CONTEXT_SUCCESS);
  const { api: vyxApi, queryClient } = getVyxApi();
  yield* all([call(psd2Saga), call(tinkCredentialsSaga, { vyxApi, queryClient })]);
}

afterEach(() => {
  jest.restoreAllMocks();
  resetDemo();
});

/** In the menu and the question that follow a press, and OK to errors. */
const answer = (...answers: readonly string[]) => {
  jest.spyOn(Dialog, 'showActionSheet').mockImplementation(async ({ actions }) => ({
    dialogId: 0,
    payload: { actionId: actions.find(({ title }) => answers.includes(title))?.id ?? '' },
  }));
  return answerDialogs('OK', ...answers);
};

const press = async ({ name, role = 'button' }: Control, index = 0) => {
  const controls = await screen.findAllByRole(role, { name });
  fireEvent.click(controls[index] ?? (controls[0] as HTMLElement));
};

test.each(rows)(
  '$what: whoever has gone on hears of each refusal and stays where they are, unless they log out',
  async ({ content, tab = N5_MENU_TAB, scene, control, answers, request, prepareBank }) => {
    const refusals: (() => void)[] = [];
    const { actions, send } = await openMainArea({
      dataContext: content,
      routines: [errorHandlerSaga, connectBanks],
      prepareBank: (bank) => {
        prepareBank?.(bank);
        request(bank).reply(() => new Promise((resolve) => refusals.push(() => resolve([400]))));
      },
    });
    const dialogs = answer(...answers);
    await send(AppNavigationActions.navigateTabRequest(tab));
    for (const index of [0, 1]) {
      await send(AppNavigationActions.navigateRequest(scene));
      await press(control, index);
      await waitFor(() => expect(refusals).toHaveLength(index + 1));
      await send(AppNavigationActions.goBack());
    }
    await send(AppNavigationActions.navigateOverlayRequest(SceneProcedures.createAccountScene()));
    dialogs.mockClear();

    refusals[0]?.();
    await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(1));
    endCustomerSession();
    refusals[1]?.();
    await act(() => sleep(100));
    expect(dialogs).toHaveBeenCalledTimes(1);
    expect(navigationRef.getCurrentRoute()?.name).toBe(SceneType.CREATE_ACCOUNT);
    expect(actions).not.toContainEqual(FlowSagaActions.postCompanySelector());
  },
);

const unsigned = { requestId: '7', requestIdType: 'bundleId', requiredAuthorizations: ['Sign'] };

test.each([
  ['the bank refuses to end an agreement', [400], undefined, SceneType.MENU],
  ['they can’t sign the end of an agreement', [200, unsigned], undefined, SceneType.MENU],
  ['they pay meanwhile', [400], SceneProcedures.paymentV2Scene({}), SceneType.PAYMENT_V2],
] as const)(
  'if %s, OK leads back from there, and from nowhere else',
  async (_, reply, openedSince, sceneType) => {
    let giveReply: (() => void) | undefined;
    const { send } = await openMainArea({
      routines: [errorHandlerSaga],
      prepareBank: (bank) => {
        bank.onPost(INIT_SIGN).reply(400);
        bank.onDelete(templatePathToRegex(DELETE_BS_AGREEMENT)).reply(
          () =>
            new Promise((resolve) => {
              giveReply = () => resolve([...reply]);
            }),
        );
      },
    });
    const dialogs = answer('Slet');
    await send(AppNavigationActions.navigateTabRequest(N5_MENU_TAB));
    await send(AppNavigationActions.navigateRequest(SceneProcedures.paymentAgreementListScene()));
    await press({ name: /^Betalingsservice, / });
    await waitFor(() => expect(giveReply).toBeDefined());
    if (openedSince) {
      await send(AppNavigationActions.navigateOverlayRequest(openedSince));
    }
    dialogs.mockClear();
    giveReply?.();
    await waitFor(() => expect(dialogs).toHaveBeenCalled());
    await act(() => sleep(100));
    expect(navigationRef.getCurrentRoute()?.name).toBe(sceneType);
  },
);
