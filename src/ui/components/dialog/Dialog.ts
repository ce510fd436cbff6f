import type { Store } from 'redux';

export const Dialog = {
  setStore: (_store: Store) => {},
};
