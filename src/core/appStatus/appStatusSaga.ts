import { put, select, take, takeLatest } from 'typed-redux-saga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { AppArea } from './AppArea';
import { AppStatusActions } from './AppStatusActions';
import { appStatusSelector } from './appStatusReducer';
import { NotificationCenterReducerActions } from './notificationCenterReducer';
import { QuickAccessOverlayActions } from './quickAccessOverlayReducer';

function* changeArea({
  area,
  areaInitialConfig,
}: ReturnType<typeof AppStatusActions.changeAreaRequest>) {
  const currentArea = yield* select(appStatusSelector.area);
  if (area !== AppArea.MAIN) {
    yield* put(QuickAccessOverlayActions.hide());
    yield* put(NotificationCenterReducerActions.hide());
  }
  if (area !== currentArea || !areaInitialConfig) {
    yield* put(AppStatusActions.changeArea(area, areaInitialConfig));
    return;
  }
  const route = { name: areaInitialConfig.sceneType, params: areaInitialConfig };
  yield* put(
    AppNavigationActions.navigateDispatchRequest({
      type: 'RESET',
      payload: { index: 0, routes: [route] },
    }),
  );
}

/** Asks for an area and returns once it is shown. */
export function* callChangeAreaRequest(area: AppArea, areaInitialConfig?: SceneConfig) {
  yield* put(AppStatusActions.changeAreaRequest(area, areaInitialConfig));
  yield* take(AppStatusActions.CHANGE_AREA);
}

export default function* appStatusSaga() {
  yield* takeLatest(AppStatusActions.CHANGE_AREA_REQUEST, changeArea);
}
