import buildEnvironment from './buildEnvironment';

/** The address under which the phone hands links to this app. */
export const urlSchemeUrl = () => `${buildEnvironment.URL_SCHEME}://`;
