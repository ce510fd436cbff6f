import { useCallback } from 'react';
import { useDispatch } from '~/base/appStoreHooks';
import { type AnalyticsPayload, TrackingActions } from './TrackingActions';

export const useLogAnalytics = () => {
  const dispatch = useDispatch();
  // Screens name this function as a dependency of effects, also where the compiler doesn't run.
  return useCallback(
    (payload: AnalyticsPayload) => {
      dispatch(TrackingActions.logAnalytics(payload));
    },
    [dispatch],
  );
};
