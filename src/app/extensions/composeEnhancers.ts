import { compose } from 'redux';

type Compose = typeof compose;
type DeveloperTools = {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (options: { name: string }) => Compose;
};

/** Shows a store under its name in the developer tools, where there are any. */
export const composeEnhancers = (name: string): Compose =>
  (globalThis as DeveloperTools).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.({ name }) ?? compose;
