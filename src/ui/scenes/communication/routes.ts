import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const communicationRoutes: SceneRoutes = {
  [SceneType.COMMUNICATION_ENTRY]: {
    shownAs: 'page',
    load: () => import('./threads/CommunicationEntryScene').then((m) => m.CommunicationEntryScene),
  },
  [SceneType.COMMUNICATION_CREATE_THREAD_FORM]: {
    shownAs: 'overlay',
    load: () =>
      import('./new-thread/CommunicationCreateThreadFormScene').then(
        (m) => m.CommunicationCreateThreadFormScene,
      ),
  },
  [SceneType.COMMUNICATION_THREAD]: {
    shownAs: 'overlay',
    load: () => import('./thread/CommunicationThreadScene').then((m) => m.CommunicationThreadScene),
    // A conversation is scrolled and written in: it shouldn't close by a stray swipe.
    options: { gestureEnabled: false },
  },
};
