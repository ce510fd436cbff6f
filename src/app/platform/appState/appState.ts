import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

/** "active" is in the foreground; every other state counts as away. In a browser: a hidden page. */
export const appState = {
  subscribe(onChange: (status: AppStateStatus) => void): () => void {
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  },
};
