import { put } from 'typed-redux-saga';
import { AppArea } from '~/app/appStatus/AppArea';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { AppNavigationActions } from '~/ui/navigation5/AppNavigationActions';
import type { SceneConfig } from '~/ui/navigation5/SceneConfig';

/** Opens a login scene on the current stack, or as the first one of the Auth area. */
export function* showAuthScene(scene: SceneConfig, navigateWithinCurrentArea: boolean) {
  yield* put(
    navigateWithinCurrentArea
      ? AppNavigationActions.navigateRequest(scene)
      : AppStatusActions.changeAreaRequest(AppArea.AUTH, scene),
  );
}
