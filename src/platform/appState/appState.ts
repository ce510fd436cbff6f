import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

/** "active" is in the foreground; every other state counts as away. In a browser: a hidden page. */
export const appState = {
  /** iOS does not know the state of an app that is just starting. */
  getStatus(): AppStateStatus {
    const status = AppState.currentState as AppStateStatus | null;
    return status && status !== 'unknown' ? status : 'active';
  },
  subscribe(onChange: (status: AppStateStatus) => void): () => void {
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  },
};
