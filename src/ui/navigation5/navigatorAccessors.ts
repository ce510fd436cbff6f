import { useState } from 'react';
import { useSelector } from 'react-redux';
import { appStatusSelector } from '~/app/appStatus/appStatusReducer';
import {
  ExtensionType,
  type HubSpokeSceneExtension,
  type MenuItemExtension,
  type SceneExtension,
  SettingsItemConfigType,
} from '~/app/extensions/Extension';
import { lookupExtension } from '~/app/extensions/extensionRegistry';
import {
  type ExtensionRoute,
  prepareExtensionHubSpoke,
  prepareExtensionOverlay,
} from '~/app/extensions/prepareExtensionScenes';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/app/featureFlags/useSitecoreFeatureFlag';
import { type MainTabRouteName, N5MainTabNavigationRoutes, TabIconOptions } from './routeNames';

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

/** What an extension adds to the navigators, while the bank has it switched on. */
export const useNavigationExtension = () => {
  const [extension] = useState(() => lookupExtension(ExtensionType.Navigation));
  const isEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.TAB_EXTENSION);
  return isEnabled ? extension : undefined;
};

export const useShowTabExtension = () => useNavigationExtension() !== undefined;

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

/** Fixed while the overlay stack is open, so that no open scene disappears. */
export const useOverlayExtensions = (): ExtensionRoute[] => {
  const scenes = useTabExtensionConfig()?.config.overlayScenes ?? noScenes;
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
