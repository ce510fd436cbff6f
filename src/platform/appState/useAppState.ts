import { useEffect, useState, useSyncExternalStore } from 'react';
import { type AppStateStatus, appState } from './appState';

export const appStateStatusBecameActive = (status: AppStateStatus, previous: AppStateStatus) =>
  status === 'active' && previous !== 'active';

/** Whether the app is in the foreground, and whether it has come back since the last drawing. */
export const useAppState = () => {
  const status = useSyncExternalStore(appState.subscribe, appState.getStatus);
  const [previousStatus, setPreviousStatus] = useState(status);
  useEffect(() => setPreviousStatus(status), [status]);
  return {
    status,
    previousStatus,
    becameActive: appStateStatusBecameActive(status, previousStatus),
  };
};
