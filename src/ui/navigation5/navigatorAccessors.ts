import { useState } from 'react';
import { useSelector } from 'react-redux';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import {
  type HubSpokeSceneExtension,
  type MenuItemExtension,
  type SceneExtension,
  SettingsItemConfigType,
} from '~/core/extensions/Extension';
import { useNavigationExtension } from '~/core/extensions/useNavigationExtension';
import {
  type MainTabRouteName,
  N5MainTabNavigationRoutes,
  TabIconOptions,
} from '~/core/navigation/routeNames';
import {
  type ExtensionRoute,
  prepareExtensionHubSpoke,
  prepareExtensionOverlay,
} from '~/ui/navigation5/stacks/prepareExtensionScenes';

const { N5_EXTENSION_TAB } = N5MainTabNavigationRoutes;

/** Where an area starts: at the scene that the change to the area asked for, else at its default. */
export const useAreaInitialConfig = (defaultRouteName: string) => {
  const config = useSelector(appStatusSelector.areaInitialConfig);
  const initialRouteName = config?.sceneType || defaultRouteName;
  return {
    initialRouteName,
    getInitialParams: (routeName: string) =>
      config?.sceneType && routeName === initialRouteName ? { initialParams: config } : {},
  };
};

const useTabExtensionConfig = () => useNavigationExtension()?.mainNavigation[N5_EXTENSION_TAB];

const isTabBarIconConfig = (config: object) => {
  const icons: readonly string[] = Object.values(TabIconOptions);
  return Object.values(config).some((value) => icons.includes(value));
};

const useTabConfig = <Value extends string>(config: Readonly<Record<MainTabRouteName, Value>>) => {
  const extensionTab = useTabExtensionConfig();
  if (!extensionTab) {
    const { [N5_EXTENSION_TAB]: _, ...withoutExtensionTab } = config;
    return withoutExtensionTab;
  }
  return extensionTab.icon && isTabBarIconConfig(config)
    ? { ...config, [N5_EXTENSION_TAB]: extensionTab.icon }
    : config;
};

export const useTabBarIconConfig = useTabConfig;
export const useInitialTabStackRoutes = useTabConfig;

const noScenes: readonly never[] = [];

const useOverlayScenes = () => useTabExtensionConfig()?.config.overlayScenes ?? noScenes;

export const useHasOverlayExtensions = () => useOverlayScenes().length > 0;

/** Fixed while the overlay stack is open, so that no open scene disappears. */
export const useOverlayExtensions = (): ExtensionRoute[] => {
  const scenes = useOverlayScenes();
  const [routes] = useState(() => prepareExtensionOverlay(scenes));
  return routes;
};

/** New components would mount their scenes anew, so they are made once for each list. */
const preparedRoutes = new WeakMap<object, ExtensionRoute[]>();
const prepareOnce = <Scenes extends object>(
  scenes: Scenes,
  prepare: (scenes: Scenes) => ExtensionRoute[],
) => {
  const routes = preparedRoutes.get(scenes) ?? prepare(scenes);
  preparedRoutes.set(scenes, routes);
  return routes;
};

export const useHubSpokeExtensions = (): ExtensionRoute[] => {
  const scenes: readonly HubSpokeSceneExtension[] =
    useTabExtensionConfig()?.config.hubSpokeScenes ?? noScenes;
  return prepareOnce(scenes, prepareExtensionHubSpoke);
};

const isMenuItem = (item: MenuItemExtension | SceneExtension): item is MenuItemExtension =>
  'config' in item;

const getTabScenes = (
  items: readonly (MenuItemExtension | SceneExtension)[],
): readonly SceneExtension[] => {
  if (items.every(isMenuItem)) {
    return items.flatMap(({ config }) =>
      config.type === SettingsItemConfigType.SCENE
        ? [config.rootScene, ...(config.scenes ?? [])]
        : [],
    );
  }
  return items.every((item): item is SceneExtension => 'scene' in item) ? items : [];
};

/** The scenes that an extension adds to a tab of the app's own. */
export const useTarnTabExtensions = (
  tab: 'N5MenuTab' | 'N5HomeTab' | 'N5FinancialOverviewTab' | 'N5ActionCenterTab',
): ExtensionRoute[] => {
  const items: readonly (MenuItemExtension | SceneExtension)[] =
    useNavigationExtension()?.mainNavigation[tab] ?? noScenes;
  return prepareOnce(items, (added) => prepareExtensionOverlay(getTabScenes(added)));
};
