import { Platform } from 'react-native';
import { AssertionError } from '~/base/errors/errors';

type PlatformEntries<Value> = {
  readonly ios: Value;
  readonly android: Value;
  /** The browser looks like iOS where nothing else is said. */
  readonly web?: Value;
};

export const platformSelect = <Value>(entries: PlatformEntries<Value>): Value => {
  switch (Platform.OS) {
    case 'ios':
      return entries.ios;
    case 'android':
      return entries.android;
    case 'web':
      return entries.web ?? entries.ios;
    default:
      throw new AssertionError('iOS or Android expected as platform');
  }
};
