import { createAction } from '~/base/createAction';
import type { SceneConfig } from '~/core/navigation/SceneConfig';

const types = {
  NAVIGATE: 'navigationSaga/NAVIGATE',
  NAVIGATE_OVERLAY: 'navigationSaga/NAVIGATE_OVERLAY',
  NAVIGATION_COMPLETE: 'navigationSaga/NAVIGATION_COMPLETE',
  GO_BACK: 'navigationSaga/GO_BACK',
  TAB_BAR_EXTENSION_LINK: 'navigationSaga/TAB_BAR_EXTENSION_LINK',
} as const;

/** Travel into the store of an extension; no routine of the app takes them. */
export const NavigationSagaActions = {
  ...types,
  navigate: (scene: SceneConfig) => createAction(types.NAVIGATE, { scene }),
  navigateOverlay: (scene: SceneConfig) => createAction(types.NAVIGATE_OVERLAY, { scene }),
  navigationComplete: () => createAction(types.NAVIGATION_COMPLETE),
  goBack: () => createAction(types.GO_BACK),
  /** `path` is that of an in-app link. */
  tabBarExtensionLink: (path: string) => createAction(types.TAB_BAR_EXTENSION_LINK, { path }),
} as const;
