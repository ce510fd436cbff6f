import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import type { SitecoreFeature } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import {
  getCurrentStackRoute,
  getMainTabRoutes,
  navigationRef,
  useCurrentRouteObserver,
  useNavigationMount,
} from '~/core/navigation/navigationRef';
import { initialTabStackRoutes, N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import navigationSaga from './navigationSaga';

const { ACCOUNT, HOME, MENU, PAYMENT_V2, SELECT, USER_SETTINGS, WEBVIEW_CONTENT } = SceneType;
const { PAYMENTS, QUICK_MENU } = SitecoreFeatureFlagName;

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const Scene = () => null;

/** A stack with scenes that do nothing; the first one is shown first. */
const stackOf =
  (...scenes: string[]) =>
  () => (
    <Stack.Navigator>
      {scenes.map((name) => (
        <Stack.Screen key={name} name={name} component={Scene} />
      ))}
    </Stack.Navigator>
  );

const HomeTab = stackOf(HOME, ACCOUNT);
const MenuTab = stackOf(MENU, USER_SETTINGS);
const Overlay = stackOf(PAYMENT_V2, WEBVIEW_CONTENT, SceneType.RELEASE_NOTES);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="N5HomeTab" component={HomeTab} />
    <Tab.Screen name="N5MenuTab" component={MenuTab} />
  </Tab.Navigator>
);

const MainNavigation = () => (
  <Stack.Navigator>
    <Stack.Screen name="N5MainTabNavigation" component={Tabs} />
    <Stack.Screen name="N5MainOverlayNavigation" component={Overlay} />
  </Stack.Navigator>
);

/** The main area in small: tabs, an overlay over them, and a card over both. */
const MainArea = () => {
  useNavigationMount();
  const reportRoute = useCurrentRouteObserver();
  return (
    <NavigationContainer ref={navigationRef} onStateChange={reportRoute}>
      <Stack.Navigator>
        <Stack.Screen name="N5MainNavigation" component={MainNavigation} />
        <Stack.Screen name={SELECT} component={Scene} />
      </Stack.Navigator>
    </NavigationContainer>
  );
};

const config = (sceneType: string, title?: string): SceneConfig => ({ sceneType, title });

const feature = (name: SitecoreFeature['name'], role?: string): SitecoreFeature => ({
  name,
  ...(role
    ? {
        status: 'conditional',
        conditions: [
          { key: 'Role', value: role, conditionType: 'enabledCondition', operator: 'equal' },
        ],
      }
    : { status: 'enabled' }),
});

const allFeatures = [feature(PAYMENTS), feature(QUICK_MENU)];

const setUp = (features: SitecoreFeature[] = allFeatures) => {
  const { store, actions } = createTestStore(navigationSaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext({ features })));
  store.dispatch(AppStatusActions.changeArea(AppArea.MAIN));
  const send = (...actions: { type: string }[]) =>
    act(async () => {
      for (const action of actions) {
        store.dispatch(action);
      }
    });
  const show = () =>
    act(async () => {
      render(
        <Provider store={store}>
          <MainArea />
        </Provider>,
      );
    });
  return { send, show, actions, ui: () => store.getState().ui };
};

/** The open routes as text, such as "Main(MainTab(HomeTab(Home Account)))"; of tabs the focused one. */
const describeRoutes = (
  state: NavigationState | PartialState<NavigationState> | undefined = navigationRef.getRootState(),
): string =>
  (state?.type === 'tab' ? [state.routes[state.index ?? 0]!] : (state?.routes ?? []))
    .map(({ name, state: nested }) => {
      const short = name.replace(/^N5|(Navigation|Scene)$/g, '');
      return nested ? `${short}(${describeRoutes(nested)})` : short;
    })
    .join(' ');

const { navigateRequest, navigateOverlayRequest, navigatePushRequest, navigateTabRequest } =
  AppNavigationActions;
const { closeOverlay, goBack, navigateDispatchRequest } = AppNavigationActions;
const currentParams = () => navigationRef.getCurrentRoute()?.params;

const home = 'Main(MainTab(HomeTab(Home)))';

describe('navigation requests in the main area', () => {
  it.each<[string, { type: string }[], string]>([
    [
      'a scene of the tab',
      [navigateRequest(config(ACCOUNT))],
      'Main(MainTab(HomeTab(Home Account)))',
    ],
    [
      'a scene that is open beneath others: return to it',
      [
        navigateRequest(config(ACCOUNT)),
        navigateRequest(config(SELECT)),
        navigateRequest(config(HOME)),
      ],
      home,
    ],
    [
      'a scene already shown: one instance',
      [navigateRequest(config(ACCOUNT)), navigateRequest(config(ACCOUNT))],
      'Main(MainTab(HomeTab(Home Account)))',
    ],
    [
      'a pushed scene already shown: two instances',
      [navigateRequest(config(ACCOUNT)), navigatePushRequest(config(ACCOUNT))],
      'Main(MainTab(HomeTab(Home Account Account)))',
    ],
    [
      'an overlay',
      [navigateOverlayRequest(config(PAYMENT_V2))],
      'Main(MainTab(HomeTab(Home)) MainOverlay(PaymentV2))',
    ],
    [
      'a second scene in the overlay',
      [navigateOverlayRequest(config(PAYMENT_V2)), navigateOverlayRequest(config(WEBVIEW_CONTENT))],
      'Main(MainTab(HomeTab(Home)) MainOverlay(PaymentV2 WebviewOverlay))',
    ],
    [
      'a scene already open in the overlay: return to it',
      [
        navigateOverlayRequest(config(PAYMENT_V2)),
        navigateOverlayRequest(config(WEBVIEW_CONTENT)),
        navigateOverlayRequest(config(PAYMENT_V2)),
      ],
      'Main(MainTab(HomeTab(Home)) MainOverlay(PaymentV2))',
    ],
    [
      'a card over an overlay',
      [navigateOverlayRequest(config(PAYMENT_V2)), navigateRequest(config(SELECT))],
      'Main(MainTab(HomeTab(Home)) MainOverlay(PaymentV2)) Select',
    ],
    [
      'closing the overlay from a card over it',
      [
        navigateRequest(config(ACCOUNT)),
        navigateOverlayRequest(config(PAYMENT_V2)),
        navigateRequest(config(SELECT)),
        closeOverlay(),
      ],
      'Main(MainTab(HomeTab(Home Account)))',
    ],
    [
      'a tab, from an overlay',
      [
        navigateOverlayRequest(config(PAYMENT_V2)),
        navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB),
      ],
      'Main(MainTab(MenuTab(Menu)))',
    ],
    ['back', [navigateRequest(config(ACCOUNT)), goBack()], home],
    [
      'an action of the navigation library',
      [
        navigateRequest(config(ACCOUNT)),
        navigateDispatchRequest(CommonActions.reset({ index: 0, routes: [{ name: ACCOUNT }] })),
      ],
      'Main(MainTab(HomeTab(Account)))',
    ],
  ])('%s', async (_, requests, expected) => {
    const { send, show } = setUp();
    await show();
    for (const request of requests) {
      await send(request);
    }
    expect(describeRoutes()).toBe(expected);
  });

  it('replaces the configuration of a scene that it returns to', async () => {
    const { send, show } = setUp();
    await show();
    for (const request of [navigateRequest, navigateOverlayRequest]) {
      const scene = request === navigateRequest ? ACCOUNT : PAYMENT_V2;
      await send(request({ ...config(scene, 'first'), subtitle: 'of the first only' }));
      await send(request(config(scene, 'second')));
      expect(currentParams()).toMatchObject(config(scene, 'second'));
      expect(currentParams()).not.toHaveProperty('subtitle');
    }
  });

  it('opens no overlay in an area that has none', async () => {
    const { send, show } = setUp();
    await show();
    await send(AppStatusActions.changeArea(AppArea.TERMS));
    await send(navigateOverlayRequest(config(PAYMENT_V2)));
    expect(describeRoutes()).toBe(home);
  });
});

describe('requests made while no container is mounted', () => {
  it.each<[string, { type: string }[], string]>([
    ['one scene', [navigateRequest(config(ACCOUNT))], 'Main(MainTab(HomeTab(Home Account)))'],
    [
      'an overlay',
      [navigateOverlayRequest(config(WEBVIEW_CONTENT))],
      'Main(MainTab(HomeTab(Home)) MainOverlay(WebviewOverlay))',
    ],
    [
      'two scenes, the newest first',
      [navigateRequest(config(ACCOUNT)), navigateRequest(config(SELECT))],
      'Main(MainTab(HomeTab(Home Account)))',
    ],
  ])('are carried out when one mounts: %s', async (_, requests, expected) => {
    const { send, show } = setUp();
    await send(...requests);
    await show();
    expect(describeRoutes()).toBe(expected);
  });

  it('wait for the next container after one has gone', async () => {
    const { send, show } = setUp();
    await show();
    cleanup();
    await send(navigateRequest(config(ACCOUNT)));
    await show();
    expect(describeRoutes()).toBe('Main(MainTab(HomeTab(Home Account)))');
    cleanup();
    await show();
    expect(describeRoutes()).toBe(home);
  });
});

describe('changes of the scene shown', () => {
  it('are kept with the scene before', async () => {
    const { send, show, ui } = setUp();
    await show();
    expect(ui().appNavigation).toEqual({ nextRoute: HOME });
    await send(navigateRequest(config(ACCOUNT)));
    await send(navigateRequest(config(ACCOUNT, 'other parameters')));
    expect(ui().appNavigation).toEqual({ prevRoute: HOME, nextRoute: ACCOUNT });
    await send(navigateOverlayRequest(config(PAYMENT_V2)));
    expect(ui().appNavigation).toEqual({ prevRoute: ACCOUNT, nextRoute: PAYMENT_V2 });
  });

  it('show the notification centre on the home scene only', async () => {
    const { send, show, ui } = setUp();
    await show();
    expect(ui().domain.notificationCenter.show).toBe(true);
    await send(navigateRequest(config(ACCOUNT)));
    expect(ui().domain.notificationCenter.show).toBe(false);
  });

  it.each<[string, SitecoreFeature[], { type: string }[], boolean]>([
    ['a tab scene', allFeatures, [navigateRequest(config(ACCOUNT))], true],
    ['an overlay', allFeatures, [navigateOverlayRequest(config(PAYMENT_V2))], false],
    ['a card over the tabs', allFeatures, [navigateRequest(config(SELECT))], false],
    [
      'a tab scene without the quick menu',
      [feature(PAYMENTS)],
      [navigateRequest(config(ACCOUNT))],
      false,
    ],
  ])('show or hide the quick-access button: %s', async (_, features, requests, shown) => {
    const { send, show, ui } = setUp(features);
    await show();
    await send(...requests);
    expect(ui().quickAccessOverlay.showOverlay).toBe(shown);
  });

  it('hide the quick-access button when the roles it depends on cannot be fetched', async () => {
    const { send, show, ui, actions } = setUp([feature(PAYMENTS, 'PAYER'), feature(QUICK_MENU)]);
    await show();
    await send(navigateRequest(config(ACCOUNT)));
    expect(ui().quickAccessOverlay.showOverlay).toBe(false);
    const report = { type: ErrorHandlerActions.THROW_ERROR, errorConfig: { suppress: true } };
    expect(actions).toContainEqual(expect.objectContaining(report));
    expect(describeRoutes()).toBe('Main(MainTab(HomeTab(Home Account)))');
  });

  it.each([
    ['leave the quick-access button to the outbox', SceneType.OUTBOX_PAYMENT, false],
    ['show the quick-access button elsewhere', ACCOUNT, true],
  ])('%s after an approval', async (_, nextRoute, shown) => {
    const { send, show, ui } = setUp();
    await show();
    const { OUTBOX_PAYMENT_APPROVE_SCENE } = SceneType;
    await send(QuickAccessOverlayActions.hide());
    await send(AppNavigationActions.stateChange(OUTBOX_PAYMENT_APPROVE_SCENE, nextRoute));
    expect(ui().quickAccessOverlay.showOverlay).toBe(shown);
  });
});

describe('the state of the navigators', () => {
  it('names the tabs, and the scene of a tab not yet opened', async () => {
    expect(getMainTabRoutes()).toBeUndefined();
    const { show } = setUp();
    await show();
    expect(getMainTabRoutes()).toEqual(['N5HomeTab', 'N5MenuTab']);

    const state = { index: 1, routes: [{ name: 'N5HomeTab' }, { name: 'N5ExtensionTab' }] };
    expect(getCurrentStackRoute(state, initialTabStackRoutes)).toBe('ExtensionTab');
    const opened = { routes: [{ name: 'N5HomeTab', state: { routes: [{ name: ACCOUNT }] } }] };
    expect(getCurrentStackRoute(opened, initialTabStackRoutes)).toBe(ACCOUNT);
  });
});
