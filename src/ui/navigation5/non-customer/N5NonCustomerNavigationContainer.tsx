import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import { SceneType } from '~/content/dataContext/SceneType';
import { useShowTabExtension } from '~/core/extensions/useNavigationExtension';
import {
  N5NonCustomerNavigationContainerRoutes,
  N5NonCustomerNavigationRoutes,
  N5NonCustomerTabNavigationRoutes,
} from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import {
  genericOverlayScreenOptions,
  genericStackScreenOptions,
  hubSpokeScreenOptions,
  navigationScreenOptions,
} from '~/ui/navigation5/header/stackScreenOptions';
import {
  useHasOverlayExtensions,
  useHubSpokeExtensions,
  useOverlayExtensions,
} from '~/ui/navigation5/navigatorAccessors';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { coveredScreenProps } from '~/ui/navigation5/stacks/coveredScreen';
import { getSceneComponent } from '~/ui/navigation5/stacks/getSceneComponent';
import { N5ExtensionTabStackNavigation } from '~/ui/navigation5/stacks/mainTabStacks';
import { extensionRoute, SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { N5TabBarContainerNonCustomer } from './N5TabBarContainerNonCustomer';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

const { N5_NON_CUSTOMER_NAVIGATION } = N5NonCustomerNavigationContainerRoutes;
const { N5_NON_CUSTOMER_OVERLAY_NAVIGATION, N5_NON_CUSTOMER_TAB_NAVIGATION } =
  N5NonCustomerNavigationRoutes;
const { N5_HOME_TAB, N5_SETTINGS_TAB } = N5NonCustomerTabNavigationRoutes;

const settingsRoutes = [
  sceneRoute(SceneType.NON_CUSTOMER_SETTINGS, SceneProcedures.nonCustomerSettingsScene()),
  sceneRoute(SceneType.VERSION_INFO),
];
const settingsScreenOptions = genericStackScreenOptions();

export const N5NonCustomerSettingsTabStackNavigation = () => (
  <SceneStack
    routes={settingsRoutes}
    initialRouteName={SceneType.NON_CUSTOMER_SETTINGS}
    screenOptions={settingsScreenOptions}
  />
);

export const N5NonCustomerOverlayNavigation = () => (
  <SceneStack
    routes={useOverlayExtensions().map(extensionRoute)}
    screenOptions={genericOverlayScreenOptions}
  />
);

const homeParams = SceneProcedures.nonCustomerHomeScene();
const homeScene = getSceneComponent(SceneType.NON_CUSTOMER_HOME);

export const N5NonCustomerTabNavigation = () => (
  <Tab.Navigator
    {...coveredScreenProps}
    initialRouteName={N5_HOME_TAB}
    tabBar={(props) => <N5TabBarContainerNonCustomer {...props} />}
    screenOptions={{ headerShown: false }}
  >
    {useShowTabExtension() ? (
      <Tab.Screen name={N5_HOME_TAB} component={N5ExtensionTabStackNavigation} />
    ) : (
      <Tab.Screen name={N5_HOME_TAB} component={homeScene} initialParams={homeParams} />
    )}
    <Tab.Screen name={N5_SETTINGS_TAB} component={N5NonCustomerSettingsTabStackNavigation} />
  </Tab.Navigator>
);

/** Without extension scenes there is no overlay stack: a stack without scenes can't be opened. */
export const N5NonCustomerNavigation = () => {
  const hasOverlayExtensions = useHasOverlayExtensions();
  return (
    <Stack.Navigator
      {...coveredScreenProps}
      initialRouteName={N5_NON_CUSTOMER_TAB_NAVIGATION}
      screenOptions={{ ...navigationScreenOptions, presentation: 'modal' }}
    >
      <Stack.Screen name={N5_NON_CUSTOMER_TAB_NAVIGATION} component={N5NonCustomerTabNavigation} />
      {hasOverlayExtensions && (
        <Stack.Screen
          name={N5_NON_CUSTOMER_OVERLAY_NAVIGATION}
          component={N5NonCustomerOverlayNavigation}
        />
      )}
    </Stack.Navigator>
  );
};

const routes = [
  { name: N5_NON_CUSTOMER_NAVIGATION, component: N5NonCustomerNavigation },
  sceneRoute(SceneType.SELECT),
];

/** For users who can log in but are not customers of the core bank. */
export const N5NonCustomerNavigationContainer = () => {
  const extensionRoutes = useHubSpokeExtensions();
  return (
    <AreaNavigationContainer>
      <SceneStack
        routes={[...routes, ...extensionRoutes.map(extensionRoute)]}
        initialRouteName={N5_NON_CUSTOMER_NAVIGATION}
        screenOptions={hubSpokeScreenOptions}
      />
    </AreaNavigationContainer>
  );
};
