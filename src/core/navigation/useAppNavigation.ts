import type { NavigationAction } from '@react-navigation/native';
import { useMemo } from 'react';
import type { Dispatch } from 'redux';
import { useDispatch } from '~/base/appStoreHooks';
import { AppNavigationActions } from './AppNavigationActions';
import type { SceneConfig } from './SceneConfig';

const bindNavigation = (dispatch: Dispatch) => ({
  navigateRequest: (config: SceneConfig) => {
    dispatch(AppNavigationActions.navigateRequest(config));
  },
  navigateOverlayRequest: (config: SceneConfig) => {
    dispatch(AppNavigationActions.navigateOverlayRequest(config));
  },
  navigateCloseOverlay: () => {
    dispatch(AppNavigationActions.closeOverlay());
  },
  navigateGoBack: () => {
    dispatch(AppNavigationActions.goBack());
  },
  navigatePushRequest: (config: SceneConfig) => {
    dispatch(AppNavigationActions.navigatePushRequest(config));
  },
  navigationDispatch: (navigationAction: NavigationAction) => {
    dispatch(AppNavigationActions.navigateDispatchRequest(navigationAction));
  },
});

export const useAppNavigation = () => {
  const dispatch = useDispatch();
  // Screens name these functions as dependencies of effects, also where the compiler doesn't run.
  return useMemo(() => bindNavigation(dispatch), [dispatch]);
};
