/** Covers the start, up to the first screen that waits for the customer. */
export const STARTUP_ACTIVITY_ID = 'STARTUP_ACTIVITY';

/**
 * Covers the way from an accepted login, or from a logout, to the next screen. A step of the login
 * takes it down before it shows a screen of its own.
 */
export const LOGIN_MAIN_ACTIVITY_ID = 'LOGIN_MAIN_ACTIVITY_ID';
