/*
 * Gives a demo file's address on the page's own origin.
 */
import type { GetDemoFileAddress } from './types';

export const getDemoFileAddress: GetDemoFileAddress = (file) =>
  `${globalThis.location.origin}/demo/${file}`;
