import type { IsTouchScreen } from './types';

export const isTouchScreen: IsTouchScreen = () => true;
