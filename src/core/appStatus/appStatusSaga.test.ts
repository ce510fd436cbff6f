import { createTestStore } from '~/app/testing/createTestStore';
import { AppArea } from './AppArea';
import { AppStatusActions } from './AppStatusActions';
import appStatusSaga, { callChangeAreaRequest } from './appStatusSaga';
import { NotificationCenterReducerActions } from './notificationCenterReducer';
import { QuickAccessOverlayActions } from './quickAccessOverlayReducer';

const scene = { sceneType: 'PinLoginScene', payload: { autoLaunchBiometricPrompt: true } };

test('a new area closes what floats above the main one, and shows the asked scene', () => {
  const { store } = createTestStore(appStatusSaga);
  store.dispatch(AppStatusActions.changeAreaRequest(AppArea.MAIN));
  store.dispatch(QuickAccessOverlayActions.show());
  store.dispatch(NotificationCenterReducerActions.show());
  store.dispatch(AppStatusActions.changeAreaRequest(AppArea.MAIN));
  expect(store.getState().ui.quickAccessOverlay.showOverlay).toBe(true);

  store.dispatch(AppStatusActions.changeAreaRequest(AppArea.AUTH, scene));
  const { appStatus, ui } = store.getState();
  expect(appStatus).toMatchObject({ area: AppArea.AUTH, areaInitialConfig: scene });
  expect(ui.quickAccessOverlay.showOverlay).toBe(false);
  expect(ui.domain.notificationCenter.show).toBe(false);
});

test('the area that is already shown starts again at the asked scene', () => {
  const { store, actions } = createTestStore(appStatusSaga);
  store.dispatch(AppStatusActions.changeAreaRequest(AppArea.AUTH));
  actions.length = 0;
  store.dispatch(AppStatusActions.changeAreaRequest(AppArea.AUTH, scene));

  expect(actions.map(({ type }) => type)).not.toContain(AppStatusActions.CHANGE_AREA);
  expect(actions.at(-1)).toMatchObject({
    type: 'vyx/navigation/NAVIGATE_DISPATCH_REQUEST',
    navigationAction: {
      type: 'RESET',
      payload: { index: 0, routes: [{ name: scene.sceneType, params: scene }] },
    },
  });
});

test('a flow that asks for an area goes on once it is shown', () => {
  const { run } = createTestStore(appStatusSaga);
  expect(run(callChangeAreaRequest, AppArea.VOID).isRunning()).toBe(false);
});
