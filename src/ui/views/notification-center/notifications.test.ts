import { prepareDevice } from '~/app/testing/startTestApp';
import type { SitecoreNotification } from '~/content/dataContext/SceneRendering';
import { addDismissedNotifications, getDismissedNotifications } from './dismissedNotifications';
import { selectNotifications } from './internalNotifications';

const publish = (type: string, id: string, headline: string) =>
  ({ id, type, headline }) as SitecoreNotification;

test('each notification is shown once, and not after it was removed', () => {
  const published = [
    publish('article', '1', 'first'),
    publish('article', '1', 'the same again'),
    publish('inAppNavigation', '1', 'another kind'),
    publish('article', '2', 'removed'),
    publish('video', '3', 'of a later version'),
  ];
  const shown = selectNotifications(published, [{ id: '2', type: 'article' }]);
  expect(shown.map(({ header }) => header)).toEqual(['first', 'another kind']);
});

test('removals that overlap are all remembered', async () => {
  await prepareDevice({});
  const first = { id: '1', type: 'article' } as const;
  const second = { id: '2', type: 'article' } as const;
  await Promise.all([addDismissedNotifications([first]), addDismissedNotifications([second])]);
  expect(await getDismissedNotifications()).toEqual([first, second]);
});
