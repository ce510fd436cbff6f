/*
 * Builds the login area from three nested stacks. The outermost holds sheets such as signing,
 * which rise over everything; within it a modal stack holds the login steps and their overlays;
 * the innermost shows one step at a time. A step's gestureEnabled option governs the swipe and,
 * through refuseWayBack, the back key as well. While the customer logs in, a timer loads the main
 * area in advance.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { navigationRef } from '~/core/navigation/navigationRef';
import {
  N5AuthNavigationContainerRoutes,
  N5AuthNavigationRoutes,
} from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { backKey } from '~/platform/linking/backKey';
import { prepareVectorAnimations } from '~/platform/vectorAnimation/VectorAnimation';
import { loadAreaAhead } from '~/ui/navigation5/areaLoaders';
import {
  genericOverlayScreenOptions,
  genericStackScreenOptions,
  hubSpokeScreenOptions,
  navigationScreenOptions,
} from '~/ui/navigation5/header/stackScreenOptions';
import { useAreaInitialConfig } from '~/ui/navigation5/navigatorAccessors';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { coveredScreenProps } from '~/ui/navigation5/stacks/coveredScreen';
import { loadScenesAhead } from '~/ui/navigation5/stacks/loadScenesAhead';
import { SceneStack, type StackRoute, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { loadAdvisorAhead } from '~/ui/scenes/home/modules/advisor/moduleAdvisor';

const Stack = createStackNavigator();

const { N5_AUTH_NAVIGATION } = N5AuthNavigationContainerRoutes;
const { N5_AUTH_STACK_NAVIGATION, N5_AUTH_OVERLAY_NAVIGATION } = N5AuthNavigationRoutes;

/**
 * Also read by refuseWayBack: a step without this option lets the back key through.
 */
const noWayBack: StackNavigationOptions = { gestureEnabled: false };
/**
 * Takes away the header's button too, which noWayBack alone leaves in place.
 */
const noBackControl: StackNavigationOptions = { ...noWayBack, headerLeft: () => null };

/** The login waits for the customer's consent: only from later pages there is a way back. */
const termsOptions: SceneNavigationOptions = ({ route }) => {
  // Params are absent when the route was opened without a configuration.
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ termsIndex?: number }>>;
  // Index 0 and a missing index both count as the first page, without a way back; index 1 gives {}
  // and leaves the stack's defaults in force.
  return payload?.termsIndex ? {} : noWayBack;
};

/**
 * Options given here replace those of the scene's route altogether; they are not merged.
 */
const stepRoute = (sceneType: SceneType, options?: SceneNavigationOptions): StackRoute => {
  const route = sceneRoute(sceneType);
  return { ...route, options: options ?? route.options };
};

const stepRoutes = [
  stepRoute(SceneType.PIN_LOGIN, noWayBack),
  stepRoute(SceneType.ONGOING_DUE_DILIGENCE, noWayBack),
  stepRoute(SceneType.ACTIVATE_PIN_ACCEPT, noWayBack),
  stepRoute(SceneType.ACTIVATE_PIN_REPEAT),
  stepRoute(SceneType.LOGIN_COMPANY_SELECTOR, noBackControl),
  stepRoute(SceneType.BIOMETRIC_MIGRATION_DISCLAIMER, noBackControl),
  stepRoute(SceneType.ACTIVATE_BIOMETRIC, noBackControl),
  stepRoute(SceneType.BANK_TERMS, termsOptions),
  stepRoute(SceneType.RELEASE_NOTES, noWayBack),
  stepRoute(SceneType.CONFIRM_USER_INFORMATION, noBackControl),
  stepRoute(SceneType.APPLE_PAY_SPLASH_SCREEN, noBackControl),
];
/**
 * Kept apart from the steps, as it carries its own configuration and isn't given initial params
 * below.
 */
const loginRoute = sceneRoute(SceneType.LOGIN, SceneProcedures.loginScene());
const stackScreenOptions = genericStackScreenOptions();

/** The login scene and every step of a login. */
export const N5AuthStackNavigation = () => {
  // The area can begin at a step other than the login, so each step's route is given the initial
  // params found under its name.
  const { initialRouteName, getInitialParams } = useAreaInitialConfig(SceneType.LOGIN);
  const steps = stepRoutes.map((route) => ({ ...route, ...getInitialParams(route.name) }));
  return (
    <SceneStack
      routes={[loginRoute, ...steps]}
      initialRouteName={initialRouteName}
      screenOptions={stackScreenOptions}
    />
  );
};

const overlayRoutes = [sceneRoute(SceneType.LOGIN_ACCESS), sceneRoute(SceneType.WEBVIEW_CONTENT)];

export const N5AuthOverlayNavigation = () => (
  <SceneStack
    routes={overlayRoutes}
    initialRouteName={SceneType.LOGIN_ACCESS}
    screenOptions={genericOverlayScreenOptions}
  />
);

/**
 * Steps and overlays are separate stacks side by side, so an overlay comes up as a modal over the
 * step and leaves the step's own history alone.
 */
export const N5AuthNavigation = () => (
  <Stack.Navigator
    {...coveredScreenProps}
    initialRouteName={N5_AUTH_STACK_NAVIGATION}
    screenOptions={{ ...navigationScreenOptions, presentation: 'modal' }}
  >
    <Stack.Screen name={N5_AUTH_STACK_NAVIGATION} component={N5AuthStackNavigation} />
    <Stack.Screen name={N5_AUTH_OVERLAY_NAVIGATION} component={N5AuthOverlayNavigation} />
  </Stack.Navigator>
);

/**
 * These lie beside the whole login instead of among its steps, and so take the transparent sheet
 * style of the outer stack.
 */
const containerRoutes = [
  { name: N5_AUTH_NAVIGATION, component: N5AuthNavigation },
  sceneRoute(SceneType.SIGNING),
  sceneRoute(SceneType.PAYMENT_OTP_VERIFICATION),
  sceneRoute(SceneType.USER_PROFILE_EDIT),
];

/** Beneath a step lies the one before it, which is spent. On the first scene the key leaves the app. */
const refuseWayBack = () => {
  // Readiness is asked first, as the ref has no navigator to question before the container is
  // mounted. False leaves the key to its usual course.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) {
    return false;
  }
  const options: StackNavigationOptions | undefined = navigationRef.getCurrentOptions();
  // Only an explicit false refuses. Missing options, or a step such as ACTIVATE_PIN_REPEAT that
  // sets none here, are not refused unless the option comes from elsewhere.
  return options?.gestureEnabled === false;
};

const loadMainArea = () => {
  // Loads the area's code first, then what its first scene needs.
  loadAreaAhead(AppArea.MAIN);
  loadScenesAhead(SceneType.HOME);
  // The home scene loads these by itself, but only while it is drawn.
  loadAdvisorAhead();
  prepareVectorAnimations();
};

/** Everything between the start-up screens and the main area. */
export const N5AuthNavigationContainer = () => {
  // What subscribe returns serves as the effect's cleanup, so the refusal ends with this area.
  useEffect(() => backKey.subscribe(refuseWayBack), []);

  // The home scene comes next: it loads while the customer types, once the login is drawn.
  useEffect(() => {
    // Leaving the area within the 500 ms cancels the loading.
    const timer = setTimeout(loadMainArea, 500);
    return () => clearTimeout(timer);
  }, []);

  return (
    <AreaNavigationContainer>
      <SceneStack
        routes={containerRoutes}
        initialRouteName={N5_AUTH_NAVIGATION}
        screenOptions={hubSpokeScreenOptions}
      />
    </AreaNavigationContainer>
  );
};
