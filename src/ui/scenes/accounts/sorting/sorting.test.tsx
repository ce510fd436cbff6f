import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { openMainArea } from '~/app/testing/openMainArea';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';

type GridProps = {
  data: { accountName: string }[];
  renderItem: (info: { item: unknown }) => ReactNode;
  onDragStart: (info: { key: string }) => void;
  onDragEnd: (info: { data: unknown[] }) => void;
};

// Without a layout nothing can be dragged; the list's own part ends with these two reports.
let mockGrid: GridProps;
jest.mock('react-native-sortables', () => ({
  __esModule: true,
  default: {
    Grid: (props: GridProps) => {
      mockGrid = props;
      return props.data.map((item) => (
        <div key={item.accountName}>{props.renderItem({ item })}</div>
      ));
    },
  },
  useCustomHandleContext: () => null,
}));

const accounts = ['First', 'Second', 'Third'].map((name) =>
  accountStub({ accountCombinedKey: name, accountName: name }),
);

const getNames = () => mockGrid.data.map(({ accountName }) => accountName);

const openSorting = async (status: number, answer?: Promise<void>) => {
  const saveOrder = jest.fn();
  const app = await openMainArea({
    prepareBank: (bank) =>
      bank.onPut(tarnTestEndpoints.UPDATE_ACCOUNT_SORTING).reply(async ({ data }) => {
        saveOrder(JSON.parse(data).accounts);
        await answer;
        return [status];
      }),
  });
  await app.send(
    AppNavigationActions.navigateRequest(MutedSceneProcedures.sortAccountsScene({ accounts })),
  );
  await screen.findByText('First');
  return { ...app, saveOrder };
};

const reverseRows = () =>
  act(async () => {
    mockGrid.onDragStart({ key: 'draggable-item-First' });
    mockGrid.onDragEnd({ data: [...mockGrid.data].reverse() });
  });

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Gem' }));

it('the new order of all accounts is saved, and the list closes', async () => {
  const { saveOrder } = await openSorting(200);
  save();
  expect(saveOrder).not.toHaveBeenCalled();

  await reverseRows();
  save();
  await waitFor(() => expect(screen.queryByText('Gem')).toBeNull());
  expect(saveOrder.mock.calls).toEqual([
    [['Third', 'Second', 'First'].map((accountCombinedKey) => ({ accountCombinedKey }))],
  ]);
});

it('an order that the bank refuses stays on the screen until its error was read', async () => {
  const { saveOrder, actions } = await openSorting(500);
  await reverseRows();
  save();
  await waitFor(() => expect(saveOrder).toHaveBeenCalled());
  await screen.findByText('First');
  expect(getNames()).toEqual(['Third', 'Second', 'First']);
  expect(actions).toContainEqual(
    ErrorHandlerActions.throwError(expect.any(VyxApiError), NAVIGATE_TO_POST_COMPANY_SELECTOR),
  );
});

it('the list stays open until the bank has answered', async () => {
  let giveAnswer = () => {};
  const answer = new Promise<void>((resolve) => {
    giveAnswer = resolve;
  });
  const { send, saveOrder } = await openSorting(200, answer);
  await reverseRows();
  save();
  save();
  await waitFor(() => expect(saveOrder).toHaveBeenCalled());
  await send(AppNavigationActions.goBack());
  expect(screen.getByText('Gem')).toBeTruthy();

  giveAnswer();
  await waitFor(() => expect(screen.queryByText('Gem')).toBeNull());
  expect(saveOrder).toHaveBeenCalledTimes(1);
});
