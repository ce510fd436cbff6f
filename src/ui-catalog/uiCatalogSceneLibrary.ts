import { type ComponentType, createElement } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { getSceneComponent } from '~/ui/navigation5/stacks/getSceneComponent';
import { SceneLoading } from '~/ui/navigation5/stacks/SceneLoading';
import type { StackRoute } from '~/ui/navigation5/stacks/SceneStack';
import { UICatalogSceneTypes as types, type UICatalogSceneType } from './UICatalogSceneTypes';

export type UICatalogScene = {
  readonly type: UICatalogSceneType;
  readonly component: ComponentType;
  readonly title: string;
  /** Laid over the options of the stack that shows the page. */
  readonly options?: SceneNavigationOptions;
};

const optionsNoHeader = () => ({ header: () => null });
const optionsNoTitle = () => ({ headerTitle: () => null });
/** The page's own search button takes the place of the control that closes an overlay. */
const optionsForSearch = () => ({ ...optionsNoTitle(), headerRight: () => null });
const optionsNoGestures = () => ({ gestureEnabled: false });

const page = <Props extends object>(
  type: UICatalogSceneType,
  title: string,
  load: () => Promise<ComponentType<Props>>,
  options?: SceneNavigationOptions,
): UICatalogScene => ({
  type,
  title,
  component: createLazyComponent(load, createElement(SceneLoading)) as ComponentType,
  options,
});

/** Every page of the catalogue. A page loads at its first visit, and with it its sample data. */
export const uiCatalogSceneLibrary: readonly UICatalogScene[] = [
  page(types.ROOT, 'UI Catalog', () =>
    import('./pages/UICatalogRootScene').then((m) => m.UICatalogRootScene),
  ),
  page(
    types.COMMUNICATION_THREAD,
    'CommunicationThread',
    () =>
      import('./pages/UICatalogCommunicationThread').then((m) => m.UICatalogCommunicationThread),
    optionsNoHeader,
  ),
  page(types.AMOUNT_INPUT, 'Amount', () =>
    import('./pages/UICatalogAmountInput').then((m) => m.UICatalogAmountInput),
  ),
  page(types.PAYMENT_CARDS, 'PaymentCards', () =>
    import('./pages/UICatalogPaymentCards').then((m) => m.UICatalogPaymentCards),
  ),
  page(types.SETTINGS_MODULE_ACCOUNT, 'SettingsModuleAccount', () =>
    import('./pages/UICatalogSettingsModuleAccount').then((m) => m.UICatalogSettingsModuleAccount),
  ),
  page(types.TRANSITION, 'Transitions', () =>
    import('./pages/UICatalogTransitions').then((m) => m.UICatalogTransitions),
  ),
  page(
    types.LARGE_SCROLL_HEADER,
    'LargeScrollHeader',
    () => import('./pages/UICatalogLargeScrollHeader').then((m) => m.UICatalogLargeScrollHeader),
    optionsNoHeader,
  ),
  page(types.COMMUNICATION, 'Communication', () =>
    import('./pages/UICatalogCommunication').then((m) => m.UICatalogCommunication),
  ),
  page(types.SCAN_PAY, 'ScanPay', () =>
    import('./pages/UICatalogScanPay').then((m) => m.UICatalogScanPay),
  ),
  page(
    types.DASHBOARD_V2,
    'DashboardV2',
    () => import('./pages/UICatalogDashboardV2').then((m) => m.UICatalogDashboardV2),
    optionsNoHeader,
  ),
  page(
    types.DASHBOARD_MODULE_ACCOUNTS,
    'DashboardModuleAccounts',
    () =>
      import('./pages/UICatalogDashboardModuleAccounts').then(
        (m) => m.UICatalogDashboardModuleAccounts,
      ),
    optionsNoHeader,
  ),
  page(types.DIALOG, 'Dialog', () =>
    import('./pages/UICatalogDialogs').then((m) => m.UICatalogDialogs),
  ),
  page(types.RECEIVERS, 'Receivers', () =>
    import('./pages/UICatalogReceivers').then((m) => m.UICatalogReceivers),
  ),
  page(types.PAYMENT_DATE_PICKER, 'Payment Date Picker', () =>
    import('./pages/UICatalogPaymentDatePicker').then((m) => m.UICatalogPaymentDatePicker),
  ),
  page(types.LIST_ROW, 'List Row', () =>
    import('./pages/UICatalogListRow').then((m) => m.UICatalogListRow),
  ),
  page(types.LIST_BOX, 'List Box', () =>
    import('./pages/UICatalogListBox').then((m) => m.UICatalogListBox),
  ),
  page(types.TEXT_INPUT_PRIME, 'Text Input Prime', () =>
    import('./pages/UICatalogTextInputPrime').then((m) => m.UICatalogTextInputPrime),
  ),
  page(types.TEXT_INPUT_ENTITY, 'Text Input Entity', () =>
    import('./pages/UICatalogTextInputEntity').then((m) => m.UICatalogTextInputEntity),
  ),
  page(types.FORM_FIELDS, 'Form Fields', () =>
    import('./pages/UICatalogFormField').then((m) => m.UICatalogFormField),
  ),
  page(types.FORM_FIELDS_LIST_ROW, 'Form Fields List Row', () =>
    import('./pages/UICatalogFormFieldsListRow').then((m) => m.UICatalogFormFieldsListRow),
  ),
  page(types.BUTTONS, 'Buttons', () =>
    import('./pages/UICatalogButtons').then((m) => m.UICatalogButtons),
  ),
  page(types.OUTBOX_PAYMENT, 'Outbox payment', () =>
    import('./pages/UICatalogOutboxPayment').then((m) => m.UICatalogOutboxPayment),
  ),
  page(types.SPOTS, 'Spots', () => import('./pages/UICatalogSpots').then((m) => m.UICatalogSpots)),
  page(types.SWIPE_APPROVE, 'Swipe Approve', () =>
    import('./pages/UICatalogSwipeApprove').then((m) => m.UICatalogSwipeApprove),
  ),
  page(types.BADGES, 'Badges', () =>
    import('./pages/UICatalogBadges').then((m) => m.UICatalogBadges),
  ),
  page(types.MOUNT_TRANSITION_CONTROLLER, 'Mount Transition Controller', () =>
    import('./pages/UICatalogMountTransitionController').then(
      (m) => m.UICatalogMountTransitionController,
    ),
  ),
  page(types.ACCOUNT_ITEMS, 'Account Items', () =>
    import('./pages/UICatalogAccountItems').then((m) => m.UICatalogAccountItems),
  ),
  {
    type: types.COLORS,
    title: 'Colors',
    component: getSceneComponent(SceneType.DEV_THEME_EXPLORER),
  },
  page(types.LOADER, 'Loader', () =>
    import('./pages/UICatalogLoader').then((m) => m.UICatalogLoader),
  ),
  page(types.FONTS, 'Fonts', () => import('./pages/UICatalogFonts').then((m) => m.UICatalogFonts)),
  page(types.GLOBAL_ACTIVITY, 'Global Activity', () =>
    import('./pages/UICatalogGlobalActivity').then((m) => m.UICatalogGlobalActivity),
  ),
  page(types.ICONS, 'Icons', () => import('./pages/UICatalogIcons').then((m) => m.UICatalogIcons)),
  page(types.LIST_ITEMS, 'List Items', () =>
    import('./pages/UICatalogListItems').then((m) => m.UICatalogListItems),
  ),
  page(types.SCROLLABLE_TABS, 'Scrollable Tabs', () =>
    import('./pages/UICatalogScrollableTabs').then((m) => m.UICatalogScrollableTabs),
  ),
  page(types.TRANSACTION_DETAILS, 'Transaction Details', () =>
    import('./pages/UICatalogTransactionDetails').then((m) => m.UICatalogTransactionDetails),
  ),
  page(types.UTILS, 'Utils', () => import('./pages/UICatalogUtils').then((m) => m.UICatalogUtils)),
  page(types.DEBUG_UI, 'DebugUI', () =>
    import('./pages/UICatalogDebugUI').then((m) => m.UICatalogDebugUI),
  ),
  page(types.INVEST_BOX, 'InvestBox', () =>
    import('./pages/UICatalogInvestBox').then((m) => m.UICatalogInvestBox),
  ),
  page(
    types.CUSTODY,
    'Custody',
    () => import('./pages/UICatalogCustody').then((m) => m.UICatalogCustody),
    optionsForSearch,
  ),
  page(
    types.GRAPHS,
    'Graphs',
    () => import('./pages/UICatalogGraphs').then((m) => m.UICatalogGraphs),
    optionsNoTitle,
  ),
  page(types.CARDS, 'Cards', () => import('./pages/UICatalogCards').then((m) => m.UICatalogCards)),
  page(types.INVESTMENT, 'Investment', () =>
    import('./pages/UICatalogInvestment').then((m) => m.UICatalogInvestment),
  ),
  page(
    types.INVESTMENT_BUY_SELL,
    'InvestmentBuySell',
    () => import('./pages/UICatalogInvestmentBuySell').then((m) => m.UICatalogInvestmentBuySell),
    optionsNoHeader,
  ),
  page(
    types.INVESTMENT_BUY_SELL_FUND_SE,
    'InvestmentBuySellFondSE',
    () =>
      import('./pages/UICatalogInvestmentBuySellFondSE').then(
        (m) => m.UICatalogInvestmentBuySellFondSE,
      ),
    optionsNoHeader,
  ),
  page(
    types.GRAPH_AREA_CHART_DETAILED,
    'GraphAreaChartDetailed',
    () =>
      import('./pages/UICatalogGraphAreaChartDetailed').then(
        (m) => m.UICatalogGraphAreaChartDetailed,
      ),
    optionsNoHeader,
  ),
  page(
    types.STACK_PANEL_DRAWER,
    'StackPanelDrawer',
    () => import('./pages/UICatalogStackPanelDrawer').then((m) => m.UICatalogStackPanelDrawer),
    optionsNoHeader,
  ),
  page(types.BOLD_FORM_ELEMENTS, 'BoldFormElements', () =>
    import('./pages/UICatalogBoldFormElements').then((m) => m.UICatalogBoldFormElements),
  ),
  page(types.NUMERIC_KEYBOARD, 'NumericKeyboard', () =>
    import('./pages/UICatalogNumericKeyboard').then((m) => m.UICatalogNumericKeyboard),
  ),
  page(
    types.SEARCH,
    'Search',
    () => import('./pages/UICatalogSearch').then((m) => m.UICatalogSearch),
    optionsForSearch,
  ),
  page(types.ADVISOR, 'Advisor', () =>
    import('./pages/UICatalogAdvisor').then((m) => m.UICatalogAdvisor),
  ),
  page(types.RECEIPT, 'Receipt', () =>
    import('./pages/UICatalogReceipt').then((m) => m.UICatalogReceipt),
  ),
  page(types.BOX_INPUT, 'BoxInput', () =>
    import('./pages/UICatalogBoxInput').then((m) => m.UICatalogBoxInput),
  ),
  page(types.BOX_INPUT_FIELDS, 'BoxInputFields', () =>
    import('./pages/UICatalogBoxInputFields').then((m) => m.UICatalogBoxInputFields),
  ),
  page(
    types.PAYMENT_V2,
    'PaymentV2',
    () => import('./pages/UICatalogPaymentV2').then((m) => m.UICatalogPaymentV2),
    optionsNoHeader,
  ),
  page(types.GIRO_SCANNER, 'GiroScanner', () =>
    import('./pages/UICatalogGiroScanner').then((m) => m.UICatalogGiroScanner),
  ),
  page(types.CURRENCY_CONVERTER, 'CurrencyConverter', () =>
    import('./pages/UICatalogCurrencyConverter').then((m) => m.UICatalogCurrencyConverter),
  ),
  page(types.SWIPE_ACTIONS, 'SwipeActions', () =>
    import('./pages/UICatalogSwipeActions').then((m) => m.UICatalogSwipeActions),
  ),
  page(types.SUCCESS_RECEIPT, 'SimpleActionReceipt', () =>
    import('./pages/UICatalogSimpleActionReceipt').then((m) => m.UICatalogSimpleActionReceipt),
  ),
  page(types.DRAG_DROP_TRANSFER, 'DragDropTransfer', () =>
    import('./pages/UICatalogDragDropTransfer').then((m) => m.UICatalogDragDropTransfer),
  ),
  page(types.TK_LOAN_CALCULATION, 'TKLoanCalculation', () =>
    import('./pages/UICatalogTKLoanCalculation').then((m) => m.UICatalogTKLoanCalculation),
  ),
  page(
    types.WHEEL_SELECT_INPUT,
    'WheelSelectInput',
    () => import('./pages/UICatalogWheelSelectInput').then((m) => m.UICatalogWheelSelectInput),
    optionsNoGestures,
  ),
  page(types.TEXT, 'Text', () => import('./pages/UICatalogText').then((m) => m.UICatalogText)),
  page(types.ACCESSIBILITY, 'Accessibility', () =>
    import('./pages/UICatalogAccessibility').then((m) => m.UICatalogAccessibility),
  ),
  page(types.BAROMETER, 'Barometer', () =>
    import('./pages/UICatalogBarometer').then((m) => m.UICatalogBarometer),
  ),
];

/** The same pages as routes of a stack. */
export const uiCatalogRoutes: readonly StackRoute[] = uiCatalogSceneLibrary.map(
  ({ type, component, title, options }) => ({
    name: type,
    component,
    options,
    initialParams: { title },
  }),
);
