import { put } from 'typed-redux-saga';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';

/** Opens a login scene on the current stack, or as the first one of the Auth area. */
export function* showAuthScene(scene: SceneConfig, navigateWithinCurrentArea: boolean) {
  yield* put(
    navigateWithinCurrentArea
      ? AppNavigationActions.navigateRequest(scene)
      : AppStatusActions.changeAreaRequest(AppArea.AUTH, scene),
  );
}
