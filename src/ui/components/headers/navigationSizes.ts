import { deviceHeightFork } from '~/base/config/deviceInfo';

/** Measures of everything that leads through the app, in points. */
export const NAVIGATION_BAR_HEIGHT = deviceHeightFork(50, 60);
export const NAVIGATION_HEIGHT = NAVIGATION_BAR_HEIGHT;
export const HUB_SPOKE_HEADER_HEIGHT = 66;
export const NAVIGATION_BUTTON_CONTAINER_WIDTH = 66;
export const OVERLAY_ROUNDED_CORNER_RADIUS = 20;
