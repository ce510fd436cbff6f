import type { RootState } from '~/app/store/rootReducer';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { SitecoreFeature } from '~/core/featureFlags/SitecoreFeature';
import { type DataContextState, dataContextReducer } from './dataContextReducer';
import { dataContextSelector } from './dataContextSelector';
import { SceneType } from './SceneType';
import { createTestDataContext, createTestScene as scene } from './testing/createTestDataContext';

const load = (...sections: Parameters<typeof createTestDataContext>) =>
  dataContextReducer(
    null,
    SitecoreApiSagaActions.dataContextSuccess(createTestDataContext(...sections)),
  );
const toRootState = (dataContext: DataContextState) => ({ dataContext }) as RootState;

test('a rendering takes the place of a scene with its id, found by id alone', () => {
  const home = scene(SceneType.HOME);
  const other = scene(SceneType.LOGIN, {}, home.id);
  const state = toRootState(load({ scenes: [home], renderings: [other] }));
  expect(dataContextSelector.contextLookup(state)[home.id]).toBe(other);
  expect(dataContextSelector.sceneRenderingByType(state, SceneType.HOME)).toBe(home);
});

test('content that is read again changes only what differs', () => {
  const read = (title: string, state: DataContextState = null) =>
    dataContextReducer(
      state,
      SitecoreApiSagaActions.dataContextSuccess(
        createTestDataContext({
          scenes: [scene(SceneType.HOME), scene(SceneType.LOGIN, { title })],
        }),
      ),
    );
  const first = read('Log in');
  expect(read('Log in', first)).toBe(first);

  const changed = toRootState(read('Log on', first));
  const get = (type: SceneType) => dataContextSelector.sceneRenderingByType(changed, type);
  expect(get(SceneType.LOGIN).contextModel.title).toBe('Log on');
  expect(get(SceneType.HOME)).toBe(first?.context.scenes[0]);
});

test('overridden features replace those of their name and go last', () => {
  const feature = (name: SitecoreFeature['name'], status: SitecoreFeature['status']) => ({
    name,
    status,
  });
  const state = load({
    features: [
      feature('Terms', 'enabled'),
      feature('Odd', 'enabled'),
      feature('Terms', 'disabled'),
    ],
  });
  const overridden = dataContextReducer(
    state,
    SitecoreApiSagaActions.setFeatures([feature('Terms', 'disabled')]),
  );
  expect(overridden?.context.features).toEqual([
    feature('Odd', 'enabled'),
    feature('Terms', 'disabled'),
  ]);
  expect(overridden?.contextLookup).toBe(state?.contextLookup);
});

test.each<[string, () => unknown]>([
  ['No data context found', () => dataContextSelector.dataContext(toRootState(null))],
  ['No contextLookup found', () => dataContextSelector.contextLookup(toRootState(null))],
  [
    'No scene with type: HomeScene found',
    () => dataContextSelector.sceneRenderingByType(toRootState(load()), SceneType.HOME),
  ],
  [
    'No mandatoryFormFields for scene type HomeScene',
    () =>
      dataContextSelector.mandatoryFieldsByType(
        toRootState(load({ scenes: [scene(SceneType.HOME)] })),
        SceneType.HOME,
      ),
  ],
  [
    'Expected data context state to be defined',
    () => dataContextReducer(null, SitecoreApiSagaActions.setFeatures([])),
  ],
  ["Expected value doesn't exist", () => load({ renderings: undefined })],
])('fails with "%s"', (message, read) => {
  expect(read).toThrow(message);
});
