import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { Action } from 'redux';
import { take } from 'typed-redux-saga';
import { openMainArea } from '~/app/testing/openMainArea';
import { SceneType } from '~/content/dataContext/SceneType';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { ExtensionType, type SceneExtension } from '~/core/extensions/Extension';
import type { PluginConfig } from '~/core/extensions/StateProvider';
import { usePluginConfig } from '~/core/extensions/usePluginConfig';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { InAppNavigationActions } from '~/core/navigation/InAppNavigationActions';
import { mutedColorTheme } from '~/core/navigation/sceneColorConfigs';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import inAppNavigationSaga from '~/ui/navigation5/links/inAppNavigationSaga';
import { getSceneComponent } from '~/ui/navigation5/stacks/getSceneComponent';
import { extensionList } from './extensionList';
import extensionsSaga from './extensionsSaga';

const createScene = (sceneType: string, scene: SceneExtension['scene']): SceneExtension => ({
  sceneType,
  sceneColorConfig: mutedColorTheme,
  payload: { greeting: `from ${sceneType}` },
  scene,
});

const VersionInfo = getSceneComponent(SceneType.VERSION_INFO);

const Details = ({ payload }: { payload?: { greeting?: string } }) => (
  <HubSpokeContainer headerTitle={payload?.greeting}>
    <Form onSubmit={() => undefined}>
      {() => (
        <FieldSelectListRow
          id="offer"
          options={[{ value: 'boat', label: 'A boat' }]}
          mandatoryFieldConfig={{ label: 'Offer', validationRules: [] }}
        />
      )}
    </Form>
    <VersionInfo {...({ route: {} } as object)} />
  </HubSpokeContainer>
);
const details = createScene('PluginDetails', Details);

const Start = () => {
  const path = useSelector((state: { path: string }) => state.path);
  const { facade } = usePluginConfig();
  return (
    <Text
      onPress={() => facade.navigation.navigateOverlay(details)}
    >{`The plug-in at ${path}`}</Text>
  );
};

jest.mock('./extensionList', () => ({ extensionList: {} }));

/** The main area of a build with an extension that has a tab, and what the extension is given. */
const openWithPlugin = async (options: Parameters<typeof openMainArea>[0] = {}) => {
  let plugin: PluginConfig | undefined;
  const list: typeof extensionList = {
    extensions: [
      {
        type: ExtensionType.Navigation,
        mainNavigation: {
          N5ExtensionTab: {
            config: {
              rootPath: 'plugin',
              rootScene: createScene('PluginStart', Start),
              scenes: [],
              overlayScenes: [details],
            },
          },
        },
      },
    ],
    storeConfig: {
      reducer: (state = { path: 'its start' }, action: Action & { path?: string }) =>
        action.path ? { path: action.path } : state,
      *rootSaga(config) {
        plugin = config;
        yield* take('plugin/FAIL');
        throw new Error('out of ideas');
      },
    },
    initialize: () => Promise.reject(new Error('not today')),
  };
  Object.assign(extensionList, list);
  const app = await openMainArea({ ...options, routines: [extensionsSaga, inAppNavigationSaga] });
  return { ...app, plugin: plugin as PluginConfig };
};

test('an extension has a tab, scenes over it, and links that lead into it', async () => {
  const { send, store } = await openWithPlugin();
  expect(store.getState().appStatus.appNavigationReady).toBe(true);
  await send(
    LoginReducerActions.setLoginFlowComplete(true),
    InAppNavigationActions.interpretInAppLink('bank://any/plugin/offers'),
  );
  fireEvent.click(await screen.findByText('The plug-in at /plugin/offers'));
  await screen.findByText('from PluginDetails');

  // What the app lends the plug-in uses the app's own store.
  await screen.findByText('Environment');
  fireEvent.click(await screen.findByText('Offer'));
  await screen.findByText('A boat');
});

test('an extension learns about the customer, also that nothing can be learned', async () => {
  const { plugin, store, adapter } = await openWithPlugin();
  await expect(plugin.facade.isCoreBankCustomer()).resolves.toBe(true);
  adapter.onGet(tarnTestEndpoints.USER_INFORMATION).reply(500);
  await expect(plugin.facade.selectUserInformation()).rejects.toBeDefined();
  await act(async () => plugin.facade.showNotification(true));
  await waitFor(() => expect(store.getState().extensions.showNotification).toBe(true));
});

test("the customer is told of an extension's failure, and the app goes on", async () => {
  const { plugin, actions, send } = await openWithPlugin();
  await act(async () => {
    plugin.store.dispatch({ type: 'plugin/FAIL' });
  });
  const error = new Error('Plugin saga error: out of ideas');
  expect(actions).toContainEqual(
    expect.objectContaining({ type: ErrorHandlerActions.THROW_ERROR, error }),
  );
  await send(
    LoginReducerActions.setLoginFlowComplete(true),
    InAppNavigationActions.interpretInAppLink('bank://plugin'),
  );
  await screen.findByText('The plug-in at its start');
});
