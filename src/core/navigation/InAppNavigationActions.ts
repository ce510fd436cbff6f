import { createAction } from '~/base/createAction';

/** A link to a place in the app. `root` is absent when it has neither host nor path. */
export type InAppLink = { root?: string; path: string };

const INTERPRET_IN_APP_LINK = 'InAppNavigation/INTERPRET_IN_APP_LINK';
const IN_APP_NAVIGATION = 'InAppNavigation/IN_APP_NAVIGATION';

export const InAppNavigationActions = {
  INTERPRET_IN_APP_LINK,
  IN_APP_NAVIGATION,
  interpretInAppLink: (link: string) => createAction(INTERPRET_IN_APP_LINK, { link }),
  inAppNavigation: (link: InAppLink) => createAction(IN_APP_NAVIGATION, { link }),
} as const;
