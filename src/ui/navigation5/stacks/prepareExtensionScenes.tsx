import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type {
  HubSpokeSceneExtension,
  SceneExtension,
  TabBarExtension,
} from '~/core/extensions/Extension';
import { StateProvider } from '~/core/extensions/StateProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';

type PluginSceneProps = { route: RouteProp<Record<string, { payload?: object } | undefined>> };

export type ExtensionRoute = {
  readonly name: string;
  readonly component: ComponentType;
  readonly navigationOptions: () => StackNavigationOptions;
  /** The extension's record of the scene. */
  readonly initialParams: SceneExtension;
};

const pluginSceneConnect =
  (Scene: SceneExtension['scene']) =>
  ({ route }: PluginSceneProps) => (
    <StateProvider>
      <Scene payload={route.params?.payload} />
    </StateProvider>
  );

const toRoute = (extension: SceneExtension, component: unknown): ExtensionRoute => ({
  name: extension.sceneType,
  component: component as ComponentType,
  navigationOptions: () => extension.navigationOptions ?? {},
  initialParams: extension,
});

export const prepareExtensionScene = ({ scene, sceneType, navigationOptions }: SceneExtension) =>
  sceneConnect(pluginSceneConnect(scene), {
    sceneType,
    navigationOptions: () => navigationOptions ?? {},
  });

const prepareRoute = (extension: SceneExtension) =>
  toRoute(extension, prepareExtensionScene(extension));

export const prepareExtensionTab = ({
  rootScene,
  scenes,
}: TabBarExtension['config']): ExtensionRoute[] => [
  toRoute(
    rootScene,
    sceneConnect(pluginSceneConnect(rootScene.scene), { sceneType: rootScene.sceneType }),
  ),
  ...scenes.map(prepareRoute),
];

export const prepareExtensionOverlay = (scenes: readonly SceneExtension[]): ExtensionRoute[] =>
  scenes.map(prepareRoute);

export const prepareExtensionHubSpoke = (
  scenes: readonly HubSpokeSceneExtension[],
): ExtensionRoute[] =>
  scenes.map((extension) => {
    const { scene, sceneType, navigationOptions } = extension;
    const PluginScene = pluginSceneConnect(scene);
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each list of scenes
    const SceneInSheet = (props: PluginSceneProps) => (
      <HubSpokeContainer headerTitle={navigationOptions.headerTitle}>
        <PluginScene {...props} />
      </HubSpokeContainer>
    );
    return toRoute(
      extension,
      sceneConnect(SceneInSheet, { sceneType, navigationOptions: () => navigationOptions }),
    );
  });
