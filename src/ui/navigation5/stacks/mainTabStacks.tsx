import { useState } from 'react';
import { assertIsDefined } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { type MainTabRouteName, N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { genericStackScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { useTarnTabExtensions } from '~/ui/navigation5/navigatorAccessors';
import { prepareExtensionTab } from './prepareExtensionScenes';
import { extensionRoute, SceneStack, type StackRoute, sceneRoute } from './SceneStack';
import { sceneRoutes } from './sceneRoutes';

const screenOptions = genericStackScreenOptions();

const accountRoutes = [
  sceneRoute(SceneType.ACCOUNT),
  sceneRoute(SceneType.ACCOUNT_ACTIVITY_GROUPED_PAYMENT_DETAILS),
  sceneRoute(SceneType.ACCOUNT_ACTIVITY_GROUPED_FUTURE_PAYMENT_DETAILS),
];

const homeRoutes = [sceneRoute(SceneType.HOME, SceneProcedures.homeScene()), ...accountRoutes];

export const N5HomeTabStackNavigation = () => (
  <SceneStack routes={homeRoutes} initialRouteName={SceneType.HOME} screenOptions={screenOptions} />
);

const financialOverviewRoutes = [
  sceneRoute(SceneType.FINANCIAL_OVERVIEW, SceneProcedures.financialOverviewScene()),
  ...accountRoutes,
  // Where an account that is ordered here has its papers.
  sceneRoute(SceneType.DOCUMENT_ARCHIVE),
];

export const N5FinancialOverviewTabStackNavigation = () => (
  <SceneStack
    routes={financialOverviewRoutes}
    initialRouteName={SceneType.FINANCIAL_OVERVIEW}
    screenOptions={screenOptions}
  />
);

const actionCenterRoutes = [
  sceneRoute(SceneType.ACTION_CENTER_ENTRY, SceneProcedures.actionCenterEntryScene()),
  ...[
    SceneType.ACTION_CENTER,
    SceneType.OUTBOX_PAYMENT,
    SceneType.COMMUNICATION_ENTRY,
    SceneType.DOCUMENT,
    SceneType.DOCUMENT_ARCHIVE,
    SceneType.PAYMENT_FILES,
  ].map((sceneType) => sceneRoute(sceneType)),
];

export const N5ActionCenterTabStackNavigation = () => (
  <SceneStack
    routes={actionCenterRoutes}
    initialRouteName={SceneType.ACTION_CENTER_ENTRY}
    screenOptions={screenOptions}
  />
);

const investmentRoutes = [
  sceneRoute(SceneType.INVESTMENT_OVERVIEW, SceneProcedures.investmentOverviewScene()),
  ...[
    SceneType.CUSTODY,
    SceneType.MARKET_DETAILS,
    SceneType.SECURITY_DETAILS,
    SceneType.INVESTMENT_MORE_NEWS,
    SceneType.INVESTMENT_CALENDAR_MORE_EVENTS,
    SceneType.INVESTMENT_INSTANT_PRICE_LIST_GROUP,
    SceneType.INVESTMENT_AGREEMENT,
    SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
    SceneType.SAXO_ACCOUNT_LIST,
    SceneType.INVESTMENT_GENERAL_MEETINGS,
    SceneType.FUND_LIST_BUY,
    SceneType.INVESTMENT_INSTANT_PRICE_LIST,
  ].map((sceneType) => sceneRoute(sceneType)),
];

export const N5InvestmentOverviewTabStackNavigation = () => (
  <SceneStack
    routes={investmentRoutes}
    initialRouteName={SceneType.INVESTMENT_OVERVIEW}
    screenOptions={screenOptions}
  />
);

const menuRoute = (sceneType: SceneType, initialParams?: object): StackRoute => {
  const route = sceneRoute(sceneType, initialParams);
  return { ...route, options: sceneRoutes[sceneType]?.menuTabOptions ?? route.options };
};

const menuTabRoutes = [
  menuRoute(SceneType.MENU, SceneProcedures.menuScene()),
  menuRoute(SceneType.DEV_SANDBOX),
  menuRoute(SceneType.USER_SETTINGS),
  menuRoute(SceneType.OVERDRAFT_AGREEMENT_LIST),
  menuRoute(SceneType.USER_PROFILE),
  menuRoute(SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS),
  menuRoute(SceneType.VERSION_INFO),
  menuRoute(SceneType.DOCUMENT_ARCHIVE, SceneProcedures.documentArchiveScene()),
  ...[
    SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
    SceneType.PAYMENT_OVERVIEW,
    SceneType.SERVICES,
    SceneType.EFAKTURA_MENU,
    SceneType.EFAKTURA_AGREEMENTS_LIST,
    SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
    SceneType.PUSH_NOTIFICATIONS_LIST,
    SceneType.TOTAL_ENGAGEMENT,
    SceneType.TOTAL_ENGAGEMENT_DATA,
    SceneType.BANK_ID,
    SceneType.PSK_INSURANCE,
    SceneType.PSK_INSURANCE_DETAILS,
    SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
    SceneType.PAYMENT_AGREEMENT_LIST,
    SceneType.PAYMENT_RECURRING_TRANSFER,
    SceneType.WEBVIEW_CONTENT,
    SceneType.EXTERNAL_CONTENT_MENU_LIST,
    SceneType.LIST_CONSENTS,
  ].map((sceneType) => menuRoute(sceneType)),
];

export const N5MenuTabStackNavigation = () => {
  const extensionRoutes = useTarnTabExtensions(N5MainTabNavigationRoutes.N5_MENU_TAB);
  return (
    <SceneStack
      routes={[...menuTabRoutes, ...extensionRoutes.map(extensionRoute)]}
      initialRouteName={SceneType.MENU}
      screenOptions={screenOptions}
    />
  );
};

export const N5ExtensionTabStackNavigation = () => {
  const [routes] = useState(() => {
    const extension = lookupExtension(ExtensionType.Navigation);
    assertIsDefined(extension, 'Expected extension for main tab when adding tabbar item');
    const tab = extension.mainNavigation[N5MainTabNavigationRoutes.N5_EXTENSION_TAB];
    assertIsDefined(tab, 'Expected MainTabExtension to contain config');
    return prepareExtensionTab(tab.config).map(extensionRoute);
  });
  return (
    <SceneStack routes={routes} initialRouteName={routes[0]?.name} screenOptions={screenOptions} />
  );
};

export const initialTabStackNavigators = {
  N5HomeTab: N5HomeTabStackNavigation,
  N5FinancialOverviewTab: N5FinancialOverviewTabStackNavigation,
  N5ExtensionTab: N5ExtensionTabStackNavigation,
  N5ActionCenterTab: N5ActionCenterTabStackNavigation,
  N5InvestmentOverview: N5InvestmentOverviewTabStackNavigation,
  N5MenuTab: N5MenuTabStackNavigation,
  N5AccessibilityQuickAccessTab: N5HomeTabStackNavigation,
} as const satisfies Record<MainTabRouteName, React.ComponentType>;
