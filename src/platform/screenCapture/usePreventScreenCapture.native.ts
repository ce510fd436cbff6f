import { usePreventScreenCapture as usePrevention } from 'expo-screen-capture';
import type { UsePreventScreenCapture } from './types';

export const usePreventScreenCapture: UsePreventScreenCapture = () => usePrevention();
