import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { queryClient } from '~/api/provider/queryClient';
import { getRolesQueryKey } from '~/api/queries/users/useRoles';
import { findSeen, getSeen } from '~/app/testing/findSeen';
import { openMainArea } from '~/app/testing/openMainArea';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { paymentCardStub } from '~/mocks/stubs/cards/paymentCards';
import { getRolesResponse } from '~/mocks/stubs/users/getRolesResponse';
import { screenReader } from '~/platform/screenReader/screenReader';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';

type Options = Parameters<typeof openMainArea>[0] & { overlay?: SceneConfig };

const press = async (text: string) => {
  const button = await findSeen(text);
  await waitFor(() => expect(button.closest('[aria-disabled="true"]')).toBeNull());
  fireEvent.click(button);
};

const openCards = async ({
  overlay = SceneProcedures.paymentCardsOverviewScene(true),
  ...options
}: Options = {}) => {
  const app = await openMainArea(options);
  await app.send(AppNavigationActions.navigateOverlayRequest(overlay));
  return app;
};

const answerDialogs = (...buttonIds: string[]) => {
  const showModal = jest.spyOn(Dialog, 'showModal');
  for (const buttonId of buttonIds) {
    const payload = { buttonId, status: 'Accepted' } as const;
    showModal.mockResolvedValueOnce({ dialogId: 1, payload } as never);
  }
  return showModal;
};

afterEach(() => {
  jest.restoreAllMocks();
  cleanup();
});

it('cards that cannot be read are not told as none', async () => {
  await openCards({
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.LIST_PAYMENT_CARDS).reply(500),
  });
  await screen.findByText('Fejl');
  expect(screen.queryByText('Her vises dine kort', { exact: false })).toBeNull();
});

it('a card that is still ordered is shown without what it has not got yet', async () => {
  const missing = ['maskedCardNumber', 'expirationDate', 'clearing', 'cardPermissions'];
  const lists = ['enrollments', 'inAppWallets', 'tokens'];
  const ordered = {
    ...paymentCardStub({ accountName: 'Nyt kort', accountNumber: '1234567890' }),
    ...Object.fromEntries([...missing, ...lists].map((key) => [key, null])),
  };
  await openCards({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.LIST_PAYMENT_CARDS).reply(200, { cards: [ordered] }),
  });
  await press('Nyt kort');
  await findSeen('Spær kort');
  await findSeen('1234567890');
});

it('an outage does not pass for an account that can have no cards', async () => {
  await openCards({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.LIST_ACCOUNTS_ALLOWED_TO_ORDER_CARDS).reply(503),
    overlay: SceneProcedures.orderCardScene(),
  });
  await screen.findByText('Fejl');
});

it('a card leaves a wallet when the customer has agreed to it', async () => {
  const applePay = {
    name: SitecoreFeatureFlagName.APPLE_PAY,
    status: SitecoreFeatureFlagStatus.ENABLED,
  };
  const features = dataContextMockDK.features.filter(({ name }) => name !== applePay.name);
  await openCards({ dataContext: { ...dataContextMockDK, features: [...features, applePay] } });
  await press('Madkonto');
  await screen.findByText('Pixel');
  const showModal = answerDialogs(ModalButtonId.CANCEL, ModalButtonId.ACCEPT);
  await press('Fjern');
  await waitFor(() => expect(showModal).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Pixel')).not.toBeNull();
  await press('Fjern');
  await waitFor(() => expect(screen.queryByText('Pixel')).toBeNull());
  await screen.findByText('iPhone');
});

it('whoever has read why the bank does not block a card can try again at once', async () => {
  const { actions } = await openCards({
    prepareBank: (bank) => bank.onPost(tarnTestEndpoints.BLOCK_PAYMENT_CARD).reply(400),
  });
  await press('Madkonto');
  answerDialogs(ModalButtonId.ACCEPT);
  await press('Spær kort');
  await waitFor(() =>
    expect(actions.filter((action) => 'errorConfig' in action)).toMatchObject([
      { errorConfig: NO_ACTION_ERROR_CONFIG },
    ]),
  );
});

it('the digits of a PIN exist on the screen only while the button is held', async () => {
  await openCards();
  await press('Madkonto');
  await press('Se pinkode');
  const button = await screen.findByText('Vis pinkode');
  expect(screen.queryByText('7')).toBeNull();
  const finger = { identifier: 0, target: button, pageX: 0, pageY: 0 };
  fireEvent.touchStart(button, { touches: [finger], changedTouches: [finger] });
  await screen.findByText('7');
  // So browsers report a finger that stays.
  fireEvent.contextMenu(button);
  expect(screen.queryByText('7')).not.toBeNull();
  fireEvent.touchEnd(button, { touches: [], changedTouches: [finger] });
  await waitFor(() => expect(screen.queryByText('7')).toBeNull());
});

it('a screen reader says the PIN, which it can only press for, and the digits go again', async () => {
  const announce = jest.spyOn(screenReader, 'announce');
  await openCards();
  await press('Madkonto');
  await press('Se pinkode');
  const button = await screen.findByText('Vis pinkode');
  jest.useFakeTimers();
  fireEvent.click(button);
  const [[spoken = ''] = []] = announce.mock.calls;
  expect(spoken).toMatch(/^\d \d \d \d$/);
  expect(screen.queryByText('7')).not.toBeNull();
  act(() => jest.advanceTimersByTime(10_000));
  jest.useRealTimers();
  await waitFor(() => expect(screen.queryByText('7')).toBeNull());
});

it('a card is ordered once, and never for an account that can not have it', async () => {
  const orderCard = jest.fn();
  await openCards({
    prepareBank: (bank) => {
      bank.onPost(tarnTestEndpoints.ORDER_CARD).reply(({ data }) => {
        orderCard(JSON.parse(data));
        return [200, { processId: '7' }];
      });
    },
    overlay: SceneProcedures.orderCardScene(),
  });
  await press('Vælg konto');
  await press('Lønkonto');
  await press('Vælg korttype');
  await press('Visa Classic');
  await screen.findByRole('switch');

  await press('Vælg konto');
  await press('Madkonto');
  await waitFor(() => expect(screen.queryByText('Visa Classic')).toBeNull());
  await press('Vælg korttype');
  await press('Mastercard Debet');
  const [button] = (await screen.findAllByText('Bestil kort')).slice(-1) as [HTMLElement];
  fireEvent.click(button);
  fireEvent.click(button);
  await screen.findByText('Dit kort er bestilt');
  expect(orderCard.mock.calls).toEqual([
    [
      {
        accountCombinedKey: 'groceries',
        cardTypeId: '3',
        documentBundleName: 'OrderCardDocumentNO',
      },
    ],
  ]);
});

it('a customer who is known not to pay gets no card', async () => {
  const orderCard = jest.fn((): [number] => [200]);
  await openCards({
    prepareBank: (bank) => {
      bank.onGet(tarnTestEndpoints.PAYMENT_REMARK).reply(200, true);
      bank.onPost(tarnTestEndpoints.ORDER_CARD).reply(orderCard);
    },
    overlay: SceneProcedures.orderCardScene(),
  });
  await press('Vælg konto');
  await press('Lønkonto');
  await press('Vælg korttype');
  await press('Visa Classic');
  fireEvent.click(await screen.findByRole('switch'));
  const showModal = answerDialogs(ModalButtonId.ACCEPT);
  const [button] = (await screen.findAllByText('Bestil kort')).slice(-1) as [HTMLElement];
  await waitFor(() => expect(button.closest('[aria-disabled="true"]')).toBeNull());
  fireEvent.click(button);
  await waitFor(() =>
    expect(showModal).toHaveBeenCalledWith(
      expect.objectContaining({ message: 'Du kan ikke bestille kort. Kontakt banken.' }),
    ),
  );
  expect(orderCard).not.toHaveBeenCalled();
});

it('an order goes on when the bank does not tell the roles again', async () => {
  const bank = { isDown: false };
  await openCards({
    prepareBank: (adapter) =>
      adapter
        .onGet(tarnTestEndpoints.GET_ROLES)
        .reply(() => (bank.isDown ? [404] : [200, getRolesResponse()])),
    overlay: SceneProcedures.orderCardScene(),
  });
  await press('Vælg konto');
  await press('Lønkonto');
  await findSeen('Vælg korttype');
  bank.isDown = true;
  await act(() => queryClient.invalidateQueries({ queryKey: getRolesQueryKey() }));
  expect(queryClient.getQueryState(getRolesQueryKey())?.status).toBe('error');
  await press('Vælg korttype');
  await findSeen('Visa Classic');
});

it('an account whose cards are unknown is not taken', async () => {
  await openCards({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.CARD_TYPES_FOR_ACCOUNT))
        .reply(({ url }) => (url?.endsWith('groceries') ? [500] : [200, { cardsTypes: null }])),
    overlay: SceneProcedures.orderCardScene(),
  });
  await press('Vælg konto');
  await press('Lønkonto');
  await screen.findByText('Der er ingen korttyper til den valgte konto.');
  await press('Vælg konto');
  await press('Madkonto');
  await waitFor(() => expect(getSeen('Madkonto')).toHaveLength(0));
  await waitFor(() => expect(getSeen('Lønkonto')).toHaveLength(1));
});
