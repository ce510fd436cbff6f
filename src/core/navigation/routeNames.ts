import { SceneType } from '~/content/dataContext/SceneType';

export const TabIconOptions = {
  HOUSE: 'house',
  BELL: 'bell',
  MENU: 'menu',
  WALLET: 'wallet',
  INVESTMENT: 'investment',
  BUBBLE: 'bubble',
  UNDETERMINED: 'undetermined',
} as const;
export type TabIconName = (typeof TabIconOptions)[keyof typeof TabIconOptions];

export const N5AuthNavigationContainerRoutes = {
  N5_AUTH_NAVIGATION: 'N5AuthNavigation',
} as const;

export const N5AuthNavigationRoutes = {
  N5_AUTH_STACK_NAVIGATION: 'N5AuthStackNavigation',
  N5_AUTH_OVERLAY_NAVIGATION: 'N5AuthOverlayNavigation',
} as const;

export const N5MainNavigationContainerRoutes = {
  N5_MAIN_NAVIGATION: 'N5MainNavigation',
} as const;

export const N5MainNavigationRoutes = {
  N5_MAIN_TAB_NAVIGATION: 'N5MainTabNavigation',
  N5_MAIN_OVERLAY_NAVIGATION: 'N5MainOverlayNavigation',
} as const;

export const N5MainTabNavigationRoutes = {
  N5_HOME_TAB: 'N5HomeTab',
  N5_FINANCIAL_OVERVIEW_TAB: 'N5FinancialOverviewTab',
  N5_ACTION_CENTER_TAB: 'N5ActionCenterTab',
  N5_INVESTMENT_OVERVIEW: 'N5InvestmentOverview',
  N5_MENU_TAB: 'N5MenuTab',
  N5_EXTENSION_TAB: 'N5ExtensionTab',
  N5_ACCESSIBILITY_QUICK_ACCESS_TAB: 'N5AccessibilityQuickAccessTab',
} as const;
export type MainTabRouteName =
  (typeof N5MainTabNavigationRoutes)[keyof typeof N5MainTabNavigationRoutes];

export const N5NonCustomerTabNavigationRoutes = {
  N5_HOME_TAB: 'N5HomeTab',
  N5_SETTINGS_TAB: 'N5SettingsTab',
} as const;
export type NonCustomerTabRouteName =
  (typeof N5NonCustomerTabNavigationRoutes)[keyof typeof N5NonCustomerTabNavigationRoutes];

export const N5NonCustomerNavigationContainerRoutes = {
  N5_NON_CUSTOMER_NAVIGATION: 'N5NonCustomerNavigation',
} as const;

export const N5NonCustomerNavigationRoutes = {
  N5_NON_CUSTOMER_TAB_NAVIGATION: 'N5NonCustomerTabNavigation',
  N5_NON_CUSTOMER_OVERLAY_NAVIGATION: 'N5NonCustomerOverlayNavigation',
} as const;

export const N5UICatalogNavigationContainerRoutes = {
  N5_UI_CATALOG_NAVIGATION: 'N5UICatalogNavigation',
} as const;

/** The main tabs in the order of the tab bar. */
export const tabStackRoutesCollection = [
  N5MainTabNavigationRoutes.N5_HOME_TAB,
  N5MainTabNavigationRoutes.N5_FINANCIAL_OVERVIEW_TAB,
  N5MainTabNavigationRoutes.N5_EXTENSION_TAB,
  N5MainTabNavigationRoutes.N5_ACTION_CENTER_TAB,
  N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW,
  N5MainTabNavigationRoutes.N5_MENU_TAB,
  N5MainTabNavigationRoutes.N5_ACCESSIBILITY_QUICK_ACCESS_TAB,
] as const satisfies readonly MainTabRouteName[];

export const initialTabStackRoutes = {
  N5HomeTab: SceneType.HOME,
  N5FinancialOverviewTab: SceneType.FINANCIAL_OVERVIEW,
  N5ExtensionTab: SceneType.EXTENSION_TAB,
  N5ActionCenterTab: SceneType.ACTION_CENTER_ENTRY,
  N5InvestmentOverview: SceneType.INVESTMENT_OVERVIEW,
  N5MenuTab: SceneType.MENU,
  N5AccessibilityQuickAccessTab: SceneType.PAYMENT_V2,
} as const satisfies Record<MainTabRouteName, SceneType>;

export const tabBarIconConfig: Readonly<Record<MainTabRouteName, TabIconName>> = {
  N5HomeTab: TabIconOptions.HOUSE,
  N5FinancialOverviewTab: TabIconOptions.WALLET,
  N5ExtensionTab: TabIconOptions.BUBBLE,
  N5ActionCenterTab: TabIconOptions.BELL,
  N5InvestmentOverview: TabIconOptions.INVESTMENT,
  N5MenuTab: TabIconOptions.MENU,
  N5AccessibilityQuickAccessTab: TabIconOptions.MENU,
};

export const nonCustomerTabBarIconConfig: Readonly<Record<NonCustomerTabRouteName, TabIconName>> = {
  N5HomeTab: TabIconOptions.HOUSE,
  N5SettingsTab: TabIconOptions.MENU,
};

/** Keys of general labels in the content document. */
export const tabBarAccessibilityLabelConfig = {
  N5HomeTab: 'accessibilityNavigationHomeTab',
  N5FinancialOverviewTab: 'accessibilityNavigationFinancialOverviewTab',
  N5ExtensionTab: 'accessibilityNavigationExtensionTab',
  N5ActionCenterTab: 'accessibilityNavigationActionCenterTab',
  N5InvestmentOverview: 'accessibilityNavigationInvestmentOverview',
  N5MenuTab: 'accessibilityNavigationMenuTab',
  N5AccessibilityQuickAccessTab: 'accessibilityNavigationQuickAccessTab',
} as const satisfies Record<MainTabRouteName, string>;
