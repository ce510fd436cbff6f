import { screen, waitFor } from '@testing-library/react';
import { answerDialogs } from '~/app/testing/answerDialogs';
import { openMainArea } from '~/app/testing/openMainArea';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { DataLoaderType } from '~/ui/scenes/menu/total-engagement/DataLoaderType';
import errorHandlerSaga from './errorHandlerSaga';

const { N5_ACTION_CENTER_TAB, N5_HOME_TAB, N5_MENU_TAB } = N5MainTabNavigationRoutes;
const { LIST_PAYMENT_AGREEMENTS, LIST_PAYMENT_ITEMS, LIST_SIGNED_DOCUMENTS, LIST_SIGNING_CASES } =
  tarnTestEndpoints;
const { postCompanySelector } = FlowSagaActions;

afterEach(() => jest.restoreAllMocks());

test.each([
  [
    'payments to approve',
    N5_ACTION_CENTER_TAB,
    SceneProcedures.outboxPaymentScene(),
    LIST_PAYMENT_ITEMS,
    1,
  ],
  ['papers to sign', N5_ACTION_CENTER_TAB, SceneProcedures.documentScene(), LIST_SIGNING_CASES, 1],
  [
    'the archive',
    N5_ACTION_CENTER_TAB,
    SceneProcedures.documentArchiveScene(),
    LIST_SIGNED_DOCUMENTS,
    1,
  ],
  [
    'repeated transfers',
    N5_MENU_TAB,
    SceneProcedures.paymentReccuringTransferScene(),
    LIST_PAYMENT_AGREEMENTS,
    1,
  ],
  [
    'agreements',
    N5_MENU_TAB,
    SceneProcedures.paymentAgreementListScene(),
    LIST_PAYMENT_AGREEMENTS,
    0,
  ],
  [
    'cards elsewhere',
    N5_MENU_TAB,
    SceneProcedures.totalEngagementDataScene({
      dataLoaderType: DataLoaderType.CARD,
      sceneTitle: 'Kort',
    }),
    tarnTestEndpoints.LIST_DATA_LOADER_CARDS,
    1,
  ],
  [
    'payments to come that will be booked as one',
    N5_HOME_TAB,
    SceneProcedures.accountActivityGroupedFuturePaymentDetails({
      accountCombinedKey: DemoAccount.SALARY,
      futurePaymentCombinedKey: 'payment',
      combinedPostingOptions: {
        isCombinedPosting: true,
        bookingDate: '2026-12-24',
        incoming: false,
        futurePaymentCombinedKey: 'payment',
        transactionText: 'Løn',
        combinedTransactionAmount: '100,00',
      },
    }),
    tarnTestEndpoints.LIST_FUTURE_PAYMENT_COMBINED_POSTINGS,
    1,
  ],
] as const)(
  'who asks for %s in vain is told so once, in a dialog and in their place',
  async (_, tab, scene, path, timesHome) => {
    const dialogs = answerDialogs('OK');
    const { actions, send } = await openMainArea({
      prepareBank: (bank) => bank.onPost(path).reply(503),
      routines: [errorHandlerSaga],
    });
    await send(AppNavigationActions.navigateTabRequest(tab));
    await send(AppNavigationActions.navigateRequest(scene));
    await screen.findAllByText('Fejl');
    await waitFor(() => expect(dialogs).toHaveBeenCalledTimes(1));
    const { type: home } = postCompanySelector();
    await waitFor(() =>
      expect(actions.filter(({ type }) => type === home)).toHaveLength(timesHome),
    );
  },
);
