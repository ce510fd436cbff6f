import type { IsTouchScreen } from './types';

export const isTouchScreen: IsTouchScreen = () => matchMedia('(pointer: coarse)').matches;
