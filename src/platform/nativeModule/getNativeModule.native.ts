import { NativeModules } from 'react-native';

/** A module of this product's own phone code; absent in builds without it. */
export const getNativeModule = <Module>(name: string): Module | undefined =>
  (NativeModules as Record<string, Module | null | undefined>)[name] ?? undefined;
