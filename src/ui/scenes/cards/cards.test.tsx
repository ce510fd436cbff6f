import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { resetDemo } from '~/mocks/customer/keep';

type Options = Parameters<typeof openMainArea>[0];

/** The topmost of the screens that show it. */
const press = async (text: string) => {
  const [button] = (await screen.findAllByText(text)).slice(-1) as [HTMLElement];
  await waitFor(() => expect(button.closest('[aria-disabled="true"]')).toBeNull());
  fireEvent.click(button);
};

const openCards = async (options?: Options) => {
  const app = await openMainArea(options);
  await app.send(
    AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentCardsOverviewScene(true)),
  );
  return app;
};

afterEach(() => {
  cleanup();
  resetDemo();
});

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
