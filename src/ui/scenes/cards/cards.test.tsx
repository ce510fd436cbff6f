import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';

type Options = Parameters<typeof openMainArea>[0] & { overlay?: SceneConfig };

/** The topmost of the screens that show it. */
const press = async (text: string) => {
  const [button] = (await screen.findAllByText(text)).slice(-1) as [HTMLElement];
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

afterEach(cleanup);

it('the digits of a PIN exist on the screen only while the button is held', async () => {
  await openCards();
  await press('Madkonto');
  await press('Se pinkode');
  const button = await screen.findByText('Vis pinkode');
  expect(screen.queryByText('7')).toBeNull();
  fireEvent.mouseDown(button);
  await screen.findByText('7');
  fireEvent.mouseUp(button);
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

it('an account whose cards are unknown is not taken', async () => {
  await openCards({
    prepareBank: (bank) =>
      bank
        .onGet(templatePathToRegex(tarnTestEndpoints.CARD_TYPES_FOR_ACCOUNT))
        .reply(({ url }) => (url?.endsWith('groceries') ? [500] : [200, { cardsTypes: [] }])),
    overlay: SceneProcedures.orderCardScene(),
  });
  await press('Vælg konto');
  await press('Lønkonto');
  await screen.findByText('Der er ingen korttyper til den valgte konto.');
  await press('Vælg konto');
  await press('Madkonto');
  await waitFor(() => expect(screen.queryByText('Madkonto')).toBeNull());
  await screen.findByText('Lønkonto');
});
