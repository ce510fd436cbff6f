import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  navigationRef,
  useCurrentRouteObserver,
  useNavigationMount,
} from '~/core/navigation/navigationRef';

/**
 * The root of an app area's navigators. They must be drawn with it in its first render, so that
 * requests held for them are carried out.
 */
export const AreaNavigationContainer = ({ children }: { children: ReactNode }) => {
  useNavigationMount();
  const reportRoute = useCurrentRouteObserver();
  return (
    <NavigationContainer
      ref={navigationRef}
      onStateChange={reportRoute}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
};
