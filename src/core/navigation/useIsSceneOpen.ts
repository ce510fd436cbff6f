import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { isRouteOpen } from './navigationRef';

/**
 * Tells, whenever it is asked, whether the screen is still open, if only beneath others. Whoever waits
 * for an answer asks before leading on: by then the customer may have gone, or logged out.
 */
export const useIsSceneOpen = () => {
  const route = useContext(NavigationRouteContext);
  return () => !route || isRouteOpen(route.key);
};
