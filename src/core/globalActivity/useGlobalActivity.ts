import type { ReactNode } from 'react';
import { useDispatch } from '~/base/appStoreHooks';
import {
  type ActivityAppearance,
  type ActivityId,
  GlobalActivityActions,
} from './globalActivityReducer';

type StartOptions = ActivityAppearance & { delayAfterTransition?: number };

/** For screens that must wait until the overlay covers them before they change beneath it. */
export const useGlobalActivity = () => {
  const dispatch = useDispatch();
  return {
    startGlobalActivity: (id: ActivityId, options: StartOptions = {}) =>
      new Promise<ActivityId>((resolve) => {
        dispatch(GlobalActivityActions.startRequest({ id, resolve, ...options }));
      }),
    stopGlobalActivity: (id: ActivityId) =>
      new Promise<ActivityId>((resolve) => {
        dispatch(GlobalActivityActions.stopRequest({ id, resolve }));
      }),
  };
};

type Props = {
  children: (operations: {
    startGlobalActivity: (id: ActivityId) => Promise<ActivityId>;
    stopGlobalActivity: (id: ActivityId) => Promise<ActivityId>;
  }) => ReactNode;
};

export const GlobalActivity = ({ children }: Props) => {
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  return children({ startGlobalActivity: (id) => startGlobalActivity(id), stopGlobalActivity });
};
