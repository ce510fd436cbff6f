import type { ComponentType } from 'react';
import type { SceneType } from '~/content/dataContext/SceneType';
import type { SceneNavigationOptions } from './sceneConnect';

/** How a feature offers one of its scenes to the navigators. */
export type SceneRoute = {
  /**
   * A sheet rises over whatever the main area shows, and an overlay covers the tabs. A page stands in the
   * stacks that list it: those of a tab, of the login, or of people who are no customers.
   */
  readonly shownAs: 'sheet' | 'overlay' | 'page';
  /** Loads the scene at its first visit: `() => import('./XScene').then((m) => m.XScene)`. */
  // biome-ignore lint/suspicious/noExplicitAny: each scene has its own payload; the navigator passes it on unread
  readonly load: () => Promise<ComponentType<any>>;
  /** Laid over the options of the stack that shows the scene. */
  readonly options?: SceneNavigationOptions;
  /** Instead of `options` where the scene stands in the menu tab's stack. */
  readonly menuTabOptions?: SceneNavigationOptions;
};

export type SceneRoutes = { readonly [Type in SceneType]?: SceneRoute };
