import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

export const useAppState = () => ({
  status: useSyncExternalStore(subscribe, () => AppState.currentState),
});
