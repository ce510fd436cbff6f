/*
 * Asks the jail-monkey library at each call and keeps no answer.
 */
import JailMonkey from 'jail-monkey';
import type { DeviceIntegrity } from './types';

export const deviceIntegrity: DeviceIntegrity = {
  isCompromised: () => JailMonkey.isJailBroken(),
};
