import { createTestStore } from '~/app/testing/createTestStore';
import type { KillSwitchDocument } from '~/content/client/KillSwitchDocument';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { startupKillSwitchSaga } from './startupKillSwitchSaga';

test.each(['kill', 'suspend'])('a start after "%s" goes on once the bank lets it', async (type) => {
  const { store, run } = createTestStore();
  const start = run(startupKillSwitchSaga, STARTUP_ACTIVITY_ID);
  const answer = (result: Parameters<typeof SitecoreApiSagaActions.killSwitchSuccess>[0]) =>
    store.dispatch(SitecoreApiSagaActions.killSwitchSuccess(result));
  const error = { type } as KillSwitchDocument;
  answer({ success: false, error });
  answer({ success: false, error });
  expect(start.isRunning()).toBe(true);

  answer({ success: true });
  await start.toPromise();
  expect(start.isCancelled()).toBe(false);
});

test('a start goes on beneath a notice of any other kind', async () => {
  const { store, run } = createTestStore();
  const start = run(startupKillSwitchSaga, STARTUP_ACTIVITY_ID);
  const error = { type: 'maintenance' } as unknown as KillSwitchDocument;
  store.dispatch(SitecoreApiSagaActions.killSwitchSuccess({ success: false, error }));
  await start.toPromise();
  expect(start.isCancelled()).toBe(false);
});
