/** How far an element fades while it is pressed or disabled. */
export const ACTIVE_OPACITY = 0.4;
/** For filled elements. */
export const ACTIVE_OPACITY_SUBTLE = 0.8;
export const DISABLED_OPACITY = 0.4;
export const DISABLED_OPACITY_SUBTLE = 0.6;
