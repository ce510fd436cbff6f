import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NavigationContextConnect } from './NavigationContextConnect';
import { type SceneProps, sceneConnect } from './sceneConnect';

const rendering = (id: string, type: string) => ({ id, type, contextModel: { sceneTitle: id } });
const renderings = [
  rendering('first guide', SceneType.GUIDE),
  rendering('second guide', SceneType.GUIDE),
  rendering('menu', SceneType.MENU),
];

const Title = () => {
  const { labels } = useLabelProvider<'sceneTitle'>();
  return <p>{labels.sceneTitle ?? 'no title'}</p>;
};

type AccountProps = SceneProps<{ account: string }> & { area: string; leave: () => void };

const Account = ({ route, sceneRendering, area, leave }: AccountProps) => (
  <button type="button" onClick={leave}>
    {[route.params.payload?.account, sceneRendering?.id, area].join()}
  </button>
);

const setUp = (scenes: typeof renderings | undefined = renderings) => {
  const actions: UnknownAction[] = [];
  const contextLookup = Object.fromEntries(scenes.map((scene) => [scene.id, scene]));
  const state = { dataContext: { context: { scenes, labels: {} }, contextLookup }, area: 'Main' };
  const store = createStore((_, action: UnknownAction) => {
    actions.push(action);
    return state;
  });
  return { store, actions };
};

const Stack = createStackNavigator();

describe('a registered scene', () => {
  it.each<[string, object | undefined, typeof renderings, string]>([
    ['the first entry of its type', { sceneType: SceneType.GUIDE }, renderings, 'first guide'],
    [
      'the entry named',
      { sceneType: SceneType.GUIDE, id: 'second guide' },
      renderings,
      'second guide',
    ],
    [
      'the entry named, of another type',
      { sceneType: SceneType.GUIDE, id: 'menu' },
      renderings,
      'menu',
    ],
    [
      'its type for an unknown id',
      { sceneType: SceneType.GUIDE, id: 'x' },
      renderings,
      'first guide',
    ],
    ['its own type without parameters', undefined, renderings, 'first guide'],
    ['nothing without an entry', { sceneType: SceneType.GUIDE }, [], 'no title'],
  ])('takes its labels from %s', async (_, params, scenes, title) => {
    const Guide = sceneConnect(Title, { sceneType: SceneType.GUIDE });
    render(
      <Provider store={setUp(scenes).store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Guide.sceneType} component={Guide} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    expect(await screen.findByText(title)).toBeTruthy();
  });

  it('receives its configuration, its entry and what it asks of the store', async () => {
    const { store, actions } = setUp();
    const Scene = sceneConnect(Account, {
      sceneType: SceneType.MENU,
      mapStateToProps: (state) => ({ area: (state as unknown as { area: string }).area }),
      mapDispatchToProps: (dispatch) => ({ leave: () => void dispatch({ type: 'leave' }) }),
    });
    const initialParams = { sceneType: SceneType.MENU, payload: { account: '42' } };
    render(
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name={SceneType.MENU} component={Scene} initialParams={initialParams} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    (await screen.findByText('42,menu,Main')).click();
    expect(actions).toContainEqual({ type: 'leave' });
  });

  it('leaves an empty place and reports once when it fails', async () => {
    const error = new Error('broken scene');
    const logged = jest.spyOn(console, 'error').mockImplementation(() => undefined);
    const Broken = sceneConnect(
      () => {
        throw error;
      },
      { sceneType: SceneType.GUIDE },
    );
    const { store, actions } = setUp();
    render(
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Guide" component={Broken} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    expect(await screen.findAllByText('Guide')).not.toHaveLength(0);
    const reports = actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
    expect(reports).toEqual([ErrorHandlerActions.throwError(error)]);
    logged.mockRestore();
  });
});

it('gives a scene’s labels to what is drawn outside it', () => {
  render(
    <Provider store={setUp().store}>
      <NavigationContextConnect sceneType={SceneType.MENU}>
        <Title />
      </NavigationContextConnect>
    </Provider>,
  );
  expect(screen.getByText('menu')).toBeTruthy();
});
