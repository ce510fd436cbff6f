import { createStackNavigator } from '@react-navigation/stack';
import { N5MainNavigationRoutes } from '~/core/navigation/routeNames';
import { navigationScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { N5MainTabNavigation } from '~/ui/navigation5/tabs/N5MainTabNavigation';
import { coveredScreenProps } from './coveredScreen';
import { N5MainOverlayNavigation } from './N5MainOverlayNavigation';

const Stack = createStackNavigator();

const { N5_MAIN_TAB_NAVIGATION, N5_MAIN_OVERLAY_NAVIGATION } = N5MainNavigationRoutes;

/** The tabs, and the overlay stack that opens over them. */
export const N5MainNavigation = () => (
  <Stack.Navigator
    {...coveredScreenProps}
    initialRouteName={N5_MAIN_TAB_NAVIGATION}
    screenOptions={{ ...navigationScreenOptions, presentation: 'modal' }}
  >
    <Stack.Screen name={N5_MAIN_TAB_NAVIGATION} component={N5MainTabNavigation} />
    <Stack.Screen name={N5_MAIN_OVERLAY_NAVIGATION} component={N5MainOverlayNavigation} />
  </Stack.Navigator>
);
