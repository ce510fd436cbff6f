import Constants from 'expo-constants';
import type { BuildEnvironment } from './types';

export const readBuildEnvironment = (): BuildEnvironment =>
  (Constants.expoConfig?.extra?.buildEnvironment as BuildEnvironment | undefined) ?? {};
