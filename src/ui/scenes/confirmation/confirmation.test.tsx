import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { hubSpokeScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { useConfirmation } from './shared/useConfirmation';

const Account = () => {
  const confirm = useConfirmation();
  const changeNemKonto = () =>
    confirm({ title: 'NemKonto changed', text: 'From tomorrow', closeButtonLabel: 'Done' });
  return <ButtonShy title="Change" onPress={changeNemKonto} />;
};

const routes = [{ name: 'Account', component: Account }, sceneRoute(SceneType.CONFIRMATION)];

test('a customer reads that a change has been made, and goes back', async () => {
  const { store } = createTestStore(navigationSaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  store.dispatch(AppStatusActions.changeArea(AppArea.MAIN));
  await act(async () => {
    render(
      <Provider store={store}>
        <AreaNavigationContainer>
          <SceneStack routes={routes} screenOptions={hubSpokeScreenOptions} />
        </AreaNavigationContainer>
      </Provider>,
    );
  });
  fireEvent.click(screen.getByRole('button', { name: 'Change' }));
  expect(await screen.findByRole('heading', { name: 'NemKonto changed' })).toBeTruthy();

  await act(async () => {
    fireEvent.click(screen.getByRole('button', { name: 'Done' }));
  });
  expect(screen.queryByText('NemKonto changed')).toBeNull();
});
