/*
 * Answers false without examining anything, as this is a browser.
 */
import type { DeviceIntegrity } from './types';

export const deviceIntegrity: DeviceIntegrity = { isCompromised: () => false };
