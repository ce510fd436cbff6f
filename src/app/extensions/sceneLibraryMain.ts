import { SceneType } from '~/content/dataContext/SceneType';
import { getSceneComponent } from '~/ui/navigation5/stacks/getSceneComponent';

/** Scenes of the app that an extension may show in its own stacks. */
export const sceneLibraryMain = [
  SceneType.HOME,
  SceneType.ACTION_CENTER,
  SceneType.MENU,
  SceneType.FINANCIAL_OVERVIEW,
  SceneType.USER_SETTINGS,
  SceneType.USER_PROFILE,
  SceneType.DEV_SANDBOX,
  SceneType.DEV_THEME_EXPLORER,
  SceneType.DEV_COLOR_INPUT,
  SceneType.VERSION_INFO,
  SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS,
  SceneType.PSD2_CREDENTIAL_UPDATER_SCENE,
].map(getSceneComponent);
