/** Of the values that are chosen from a list. */
export const ENV_COLOR_API = '#2244dd';

// Two tints tell the settings of the API from those of the content.
export const ENV_COLOR_API_BG = '#E3F3F8';
export const ENV_COLOR_API_BG_DARK = '#d1e5ed';
export const ENV_COLOR_SITECORE_BG = '#effaed';
export const ENV_COLOR_SITECORE_BG_DARK = '#dce8da';
