import { SwipeApproveState } from './SwipeApproveState';

/** Height of the pill, and side of the square in which a drag has to start. */
export const SWIPE_CONTAINER_HEIGHT = 62;
/** Distance of the pill from the top of the control. */
export const SWIPE_CONTAINER_MARGIN = 6;
export const SWIPE_CONTAINER_HORIZONTAL_GAP = 4;
/** Diameter of the knob. */
export const SWIPE_BUTTON_HEIGHT = 54;
/** How far the wave rises above the white base. */
export const waveHeight = 37;
/** Width of each end of the wave. The resting knob's centre lies as far from the edge. */
export const WAVE_PADDING = 70;
export const WAVE_BEZIER = 30;
export const waveContainerHeight = 74;
/** How far the wave's shadow reaches above the control. */
export const WAVE_SHADOW_HEIGHT = 10;

const { UNDETERMINED, SWIPE_IDLE, BUTTON_IDLE } = SwipeApproveState;

/** 0 while the control lies flat. */
export const getActiveAnimatedValue = (state: SwipeApproveState) =>
  state === UNDETERMINED ? 0 : 1;

/** 1 while the whole pill is a button. */
export const getButtonAnimatedValue = (state: SwipeApproveState) => (state === BUTTON_IDLE ? 1 : 0);

/** 1 while the pill is gathered into one bubble in the middle. */
export const getCenterAnimatedValue = (state: SwipeApproveState) =>
  state === SWIPE_IDLE || state === BUTTON_IDLE ? 0 : 1;

export const getWaveHeightAnimatedValue = (state: SwipeApproveState) =>
  state === UNDETERMINED ? 0 : 1;

export const getDisabledAnimatedValue = (state: SwipeApproveState, disabled: boolean) =>
  disabled && (state === UNDETERMINED || state === SWIPE_IDLE || state === BUTTON_IDLE) ? 1 : 0;
