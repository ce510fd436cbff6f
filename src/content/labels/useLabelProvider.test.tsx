import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { dataContextReducer } from '~/content/dataContext/dataContextReducer';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene,
} from '~/content/dataContext/testing/createTestDataContext';
import { SceneRenderingContext } from './SceneRenderingContext';
import { useLabelProvider } from './useLabelProvider';

const dataContext = dataContextReducer(
  null,
  SitecoreApiSagaActions.dataContextSuccess(
    createTestDataContext({
      scenes: [
        createTestScene(SceneType.HOME, { sceneTitle: 'Home' }),
        createTestScene(SceneType.LOGIN, { sceneTitle: 'Login' }),
      ],
    }),
  ),
);
const store = createStore(() => ({ dataContext }));

test.each([
  ['the surrounding scene', SceneType.HOME, undefined, { sceneTitle: 'Home' }],
  ['the scene named', SceneType.HOME, SceneType.LOGIN, { sceneTitle: 'Login' }],
  ['no scene', undefined, undefined, {}],
  ['a scene without content', 'Extension', undefined, {}],
])('labels of %s', (_name, surrounding, named, expected) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SceneRenderingContext value={surrounding}>{children}</SceneRenderingContext>
    </Provider>
  );
  const { result } = renderHook(() => useLabelProvider<'sceneTitle'>(named), { wrapper });
  expect(result.current.labels).toEqual(expected);
});
