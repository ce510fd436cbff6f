import { platformSelect } from './platformSelect';

/** An `overflow`. Browsers scroll to what is merely hidden, as soon as it gets the focus. */
export const clipped = platformSelect({
  ios: 'hidden',
  android: 'hidden',
  web: 'clip' as 'hidden',
} as const);
