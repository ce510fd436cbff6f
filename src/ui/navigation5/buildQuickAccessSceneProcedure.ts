/*
 * Puts together one list of scenes and their quick-access flags: the app's fixed refusals, then
 * the scenes that the navigation extension adds to the tabs. Duplicates stay in, so the order of
 * the parts carries meaning.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import {
  ExtensionType,
  type MenuItemExtension,
  type SceneExtension,
  SettingsItemConfigType,
} from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';

/** A route name, and whether the quick-access button may show there; without a flag it may not. */
export type QuickAccessScene = readonly [sceneType: string, visible: boolean | undefined];

/**
 * Has to stay at the front: an extension that lists MARKET_DETAILS with true comes later and can't
 * undo the false here.
 */
const scenesWithoutQuickAccess: readonly QuickAccessScene[] = [
  [SceneType.DEV_THEME_EXPLORER, false],
  [SceneType.WEBVIEW_CONTENT, false],
  [SceneType.LIST_CONSENTS, false],
  [SceneType.SECURITY_DETAILS, false],
  [SceneType.MARKET_DETAILS, false],
  [SceneType.INVESTMENT_CALENDAR_MORE_EVENTS, false],
  [SceneType.INVESTMENT_MORE_NEWS, false],
  [SceneType.EFAKTURA_AGREEMENTS_LIST, false],
  [SceneType.PSK_INSURANCE, false],
  [SceneType.PSK_INSURANCE_DETAILS, false],
  [SceneType.PSK_INSURANCE_COVERAGE_DETAILS, false],
];

/**
 * The default turns a tab without extensions into an empty list. A missing flag is passed on as
 * undefined.
 */
export const buildExtensionScenesProcedure = (
  scenes: readonly SceneExtension[] = [],
): QuickAccessScene[] =>
  scenes.map(({ sceneType, displayQuickAccess }) => [sceneType, displayQuickAccess]);

/**
 * Items of another kind, such as in-app links, bring no scene of their own and add nothing.
 */
const getMenuScenes = (items: readonly MenuItemExtension[] = []) =>
  items.flatMap(({ config }) =>
    config.type === SettingsItemConfigType.SCENE
      ? [config.rootScene, ...(config.scenes ?? [])]
      : [],
  );

/** The first entry of a scene decides; scenes without an entry follow the kind of navigator. */
export const buildQuickAccessSceneProcedure = (): QuickAccessScene[] => {
  // Looked up at each call, so a list built before the extension is registered lacks its scenes.
  const navigation = lookupExtension(ExtensionType.Navigation)?.mainNavigation;
  const tab = navigation?.N5ExtensionTab?.config;
  return [
    ...scenesWithoutQuickAccess,
    ...buildExtensionScenesProcedure(tab && [tab.rootScene, ...tab.scenes]),
    ...buildExtensionScenesProcedure(navigation?.N5FinancialOverviewTab),
    ...buildExtensionScenesProcedure(navigation?.N5ActionCenterTab),
    ...buildExtensionScenesProcedure(navigation?.N5HomeTab),
    ...buildExtensionScenesProcedure(getMenuScenes(navigation?.N5MenuTab)),
  ];
};
