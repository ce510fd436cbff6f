/*
 * Runs the real navigators and sagas against a mocked bank, and checks where requests end up when
 * the area changes around them. openLogin builds the store, fills it, draws the app and returns
 * `send`, by which a test dispatches its actions. waitForScene then reads the focused route from
 * the shared navigationRef. The order of actions within one `send` is what these tests are about:
 * a request may come before the navigator that has to serve it is drawn.
 */
import { act, render, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import type { Action } from 'redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createTestStore } from '~/app/testing/createTestStore';
import { TestPhone } from '~/app/testing/TestPhone';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import appStatusSaga from '~/core/appStatus/appStatusSaga';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { navigationRef } from '~/core/navigation/navigationRef';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import inAppNavigationSaga from './links/inAppNavigationSaga';
import { Navigation } from './Navigation';
import navigationSaga from './navigationSaga';

const { changeAreaRequest } = AppStatusActions;

/** The login scene, drawn by the app's own navigators. */
const openLogin = async () => {
  // Both clients are static, and thus shared by the tests in this file: they are replaced before
  // anything draws.
  VyxApiProvider.api = createMockedVyxApi().api;
  VyxApiProvider.authApi = {} as never;
  // The query cache outlives a test too; answers from the last one would otherwise be found here.
  queryClient.clear();
  const { store } = createTestStore(navigationSaga, appStatusSaga, inAppNavigationSaga);
  // Dispatches in one loop without waiting between the actions, so a later one reaches the sagas
  // before React has drawn the result of an earlier one. Two calls of `send` would let the area
  // appear in between, and test something else.
  const send = (...actions: Action[]) =>
    act(async () => {
      for (const action of actions) {
        store.dispatch(action);
      }
    });
  // The customer data and the flags are in the store before the area is chosen, and all of it
  // before the first drawing.
  await send(
    SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK),
    FeatureFlagsAction.setFlags({ SsnPinLogin: false }),
    changeAreaRequest(AppArea.AUTH),
  );
  await act(async () => {
    render(
      <Provider store={store}>
        <VyxApiProvider>
          <TestPhone>
            <Navigation />
          </TestPhone>
        </VyxApiProvider>
      </Provider>,
    );
  });
  return send;
};

/**
 * Areas load lazily, so the route is asked for repeatedly until it matches. While no navigator is
 * mounted the name is undefined, which counts as not yet.
 */
const waitForScene = (sceneType: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(sceneType));

test.each<[string, Action, string]>([
  ['a tab', AppNavigationActions.navigateTabRequest('N5MenuTab'), SceneType.MENU],
  [
    'a scene of the first tab',
    AppNavigationActions.navigateRequest(
      SceneProcedures.accountScene({
        accountCombinedKey: 'unknown',
        colorPairBrandVariation: colorScheme.commonColors.financial,
      }),
    ),
    SceneType.ACCOUNT,
  ],
  [
    'a card',
    AppNavigationActions.navigateRequest({ sceneType: SceneType.SELECT }),
    SceneType.SELECT,
  ],
  [
    'an overlay',
    AppNavigationActions.navigateOverlayRequest({ sceneType: SceneType.CURRENCY_CONVERTER }),
    SceneType.CURRENCY_CONVERTER,
  ],
])(
  'a request right after the change to the main area opens %s there',
  async (_, request, scene) => {
    const send = await openLogin();
    await waitForScene(SceneType.LOGIN);
    await send(changeAreaRequest(AppArea.MAIN), request);
    await waitForScene(scene);
  },
);

test('a link that arrives before the login opens as the login ends', async () => {
  const send = await openLogin();
  // The login stays in front; the link has to be kept until the flow is complete.
  await send(InAppNavigationActions.interpretInAppLink('bank://menu'));
  await waitForScene(SceneType.LOGIN);
  await send(changeAreaRequest(AppArea.MAIN), LoginReducerActions.setLoginFlowComplete(true));
  await waitForScene(SceneType.MENU);
});

test('a login step right after the change to the login area opens there', async () => {
  const send = await openLogin();
  await send(changeAreaRequest(AppArea.MAIN));
  await waitForScene(SceneType.HOME);
  // The main area is still drawn when the request arrives, but release notes are a step of the
  // login's stack.
  await send(
    changeAreaRequest(AppArea.AUTH),
    AppNavigationActions.navigateRequest(
      SceneProcedures.releaseNotesScene({
        releaseNotes: { version: '2', title: 'News', notes: [] },
      }),
    ),
  );
  await waitForScene(SceneType.RELEASE_NOTES);
});

test('the main area starts anew when it is left and entered again at once, as after an error', async () => {
  const send = await openLogin();
  await send(
    changeAreaRequest(AppArea.MAIN),
    AppNavigationActions.navigateOverlayRequest({ sceneType: SceneType.CURRENCY_CONVERTER }),
  );
  await waitForScene(SceneType.CURRENCY_CONVERTER);
  // The area is MAIN before and after, so its value alone shows no change. Navigation keys its
  // content by areaVisit, and reaching the home scene proves that the overlay went with the old
  // visit.
  await send(changeAreaRequest(AppArea.AUTH), changeAreaRequest(AppArea.MAIN));
  await waitForScene(SceneType.HOME);
  // The same round trip with a request behind it: the tab must open in the new main area, not in
  // the one being dropped.
  await send(
    changeAreaRequest(AppArea.AUTH),
    changeAreaRequest(AppArea.MAIN),
    AppNavigationActions.navigateTabRequest('N5MenuTab'),
  );
  await waitForScene(SceneType.MENU);
});
