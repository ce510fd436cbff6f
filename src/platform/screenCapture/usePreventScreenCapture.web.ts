import type { UsePreventScreenCapture } from './types';

/** Pages can't keep anybody from it. */
export const usePreventScreenCapture: UsePreventScreenCapture = () => undefined;
