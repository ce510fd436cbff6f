import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoute } from '~/core/navigation/SceneRoute';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { coveredScreenProps } from './coveredScreen';
import { getSceneComponent } from './getSceneComponent';
import type { ExtensionRoute } from './prepareExtensionScenes';
import { sceneRoutes } from './sceneRoutes';

const Stack = createStackNavigator();

export type StackRoute = {
  readonly name: string;
  readonly component: ComponentType;
  readonly options?: SceneNavigationOptions;
  readonly initialParams?: object;
};

/** A scene as a route, in the way its feature offers it. */
export const sceneRoute = (sceneType: SceneType, initialParams?: object): StackRoute => ({
  name: sceneType,
  component: getSceneComponent(sceneType),
  options: sceneRoutes[sceneType]?.options,
  initialParams,
});

/** The scenes of all features that are shown in this way. */
export const scenesShownAs = (shownAs: SceneRoute['shownAs']): StackRoute[] =>
  (Object.keys(sceneRoutes) as SceneType[])
    .filter((sceneType) => sceneRoutes[sceneType]?.shownAs === shownAs)
    .map((sceneType) => sceneRoute(sceneType));

export const extensionRoute = (route: ExtensionRoute): StackRoute => ({
  name: route.name,
  component: route.component,
  options: route.navigationOptions(),
  initialParams: route.initialParams,
});

type Props = {
  routes: readonly StackRoute[];
  initialRouteName?: string;
  screenOptions: SceneNavigationOptions;
};

/** A stack of scenes from a table of routes. */
export const SceneStack = ({ routes, initialRouteName, screenOptions }: Props) => (
  <Stack.Navigator
    {...coveredScreenProps}
    initialRouteName={initialRouteName}
    screenOptions={screenOptions as StackNavigationOptions}
  >
    {routes.map(({ name, component, options, initialParams }) => (
      <Stack.Screen
        key={name}
        name={name}
        component={component}
        options={options as StackNavigationOptions}
        initialParams={initialParams}
      />
    ))}
  </Stack.Navigator>
);
