import type { ComponentType } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { getSceneComponent } from '~/ui/navigation5/stacks/getSceneComponent';
import type { StackRoute } from '~/ui/navigation5/stacks/SceneStack';
import { getCatalogPage } from './getCatalogPage';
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
const optionsNoGestures = () => ({ gestureEnabled: false });

/** `name` is the page's component and its file in `pages/`. */
const page = (
  type: UICatalogSceneType,
  title: string,
  name: string,
  options?: SceneNavigationOptions,
): UICatalogScene => ({ type, title, component: getCatalogPage(name), options });

/** Every page of the catalogue. A page loads at its first visit, and with it its sample data. */
export const uiCatalogSceneLibrary: readonly UICatalogScene[] = [
  page(types.ROOT, 'UI Catalog', 'UICatalogRootScene'),
  page(
    types.COMMUNICATION_THREAD,
    'CommunicationThread',
    'UICatalogCommunicationThread',
    optionsNoHeader,
  ),
  page(types.AMOUNT_INPUT, 'Amount', 'UICatalogAmountInput'),
  page(types.PAYMENT_CARDS, 'PaymentCards', 'UICatalogPaymentCards'),
  page(types.SETTINGS_MODULE_ACCOUNT, 'SettingsModuleAccount', 'UICatalogSettingsModuleAccount'),
  page(types.TRANSITION, 'Transitions', 'UICatalogTransitions'),
  page(
    types.LARGE_SCROLL_HEADER,
    'LargeScrollHeader',
    'UICatalogLargeScrollHeader',
    optionsNoHeader,
  ),
  page(types.COMMUNICATION, 'Communication', 'UICatalogCommunication'),
  page(types.SCAN_PAY, 'ScanPay', 'UICatalogScanPay'),
  page(types.DASHBOARD_V2, 'DashboardV2', 'UICatalogDashboardV2', optionsNoHeader),
  page(
    types.DASHBOARD_MODULE_ACCOUNTS,
    'DashboardModuleAccounts',
    'UICatalogDashboardModuleAccounts',
    optionsNoHeader,
  ),
  page(types.DIALOG, 'Dialog', 'UICatalogDialogs'),
  page(types.RECEIVERS, 'Receivers', 'UICatalogReceivers'),
  page(types.PAYMENT_DATE_PICKER, 'Payment Date Picker', 'UICatalogPaymentDatePicker'),
  page(types.LIST_ROW, 'List Row', 'UICatalogListRow'),
  page(types.LIST_BOX, 'List Box', 'UICatalogListBox'),
  page(types.TEXT_INPUT_PRIME, 'Text Input Prime', 'UICatalogTextInputPrime'),
  page(types.TEXT_INPUT_ENTITY, 'Text Input Entity', 'UICatalogTextInputEntity'),
  page(types.FORM_FIELDS, 'Form Fields', 'UICatalogFormField'),
  page(types.FORM_FIELDS_LIST_ROW, 'Form Fields List Row', 'UICatalogFormFieldsListRow'),
  page(types.BUTTONS, 'Buttons', 'UICatalogButtons'),
  page(types.OUTBOX_PAYMENT, 'Outbox payment', 'UICatalogOutboxPayment'),
  page(types.SPOTS, 'Spots', 'UICatalogSpots'),
  page(types.SWIPE_APPROVE, 'Swipe Approve', 'UICatalogSwipeApprove'),
  page(types.BADGES, 'Badges', 'UICatalogBadges'),
  page(
    types.MOUNT_TRANSITION_CONTROLLER,
    'Mount Transition Controller',
    'UICatalogMountTransitionController',
  ),
  page(types.ACCOUNT_ITEMS, 'Account Items', 'UICatalogAccountItems'),
  {
    type: types.COLORS,
    title: 'Colors',
    component: getSceneComponent(SceneType.DEV_THEME_EXPLORER),
  },
  page(types.LOADER, 'Loader', 'UICatalogLoader'),
  page(types.FONTS, 'Fonts', 'UICatalogFonts'),
  page(types.GLOBAL_ACTIVITY, 'Global Activity', 'UICatalogGlobalActivity'),
  page(types.ICONS, 'Icons', 'UICatalogIcons'),
  page(types.LIST_ITEMS, 'List Items', 'UICatalogListItems'),
  page(types.SCROLLABLE_TABS, 'Scrollable Tabs', 'UICatalogScrollableTabs'),
  page(types.TRANSACTION_DETAILS, 'Transaction Details', 'UICatalogTransactionDetails'),
  page(types.UTILS, 'Utils', 'UICatalogUtils'),
  page(types.DEBUG_UI, 'DebugUI', 'UICatalogDebugUI'),
  page(types.INVEST_BOX, 'InvestBox', 'UICatalogInvestBox'),
  page(types.CUSTODY, 'Custody', 'UICatalogCustody', optionsNoTitle),
  page(types.GRAPHS, 'Graphs', 'UICatalogGraphs', optionsNoTitle),
  page(types.CARDS, 'Cards', 'UICatalogCards'),
  page(types.INVESTMENT, 'Investment', 'UICatalogInvestment'),
  page(
    types.INVESTMENT_BUY_SELL,
    'InvestmentBuySell',
    'UICatalogInvestmentBuySell',
    optionsNoHeader,
  ),
  page(
    types.INVESTMENT_BUY_SELL_FUND_SE,
    'InvestmentBuySellFondSE',
    'UICatalogInvestmentBuySellFondSE',
    optionsNoHeader,
  ),
  page(
    types.GRAPH_AREA_CHART_DETAILED,
    'GraphAreaChartDetailed',
    'UICatalogGraphAreaChartDetailed',
    optionsNoHeader,
  ),
  page(types.STACK_PANEL_DRAWER, 'StackPanelDrawer', 'UICatalogStackPanelDrawer', optionsNoHeader),
  page(types.BOLD_FORM_ELEMENTS, 'BoldFormElements', 'UICatalogBoldFormElements'),
  page(types.NUMERIC_KEYBOARD, 'NumericKeyboard', 'UICatalogNumericKeyboard'),
  page(types.SEARCH, 'Search', 'UICatalogSearch', optionsNoTitle),
  page(types.ADVISOR, 'Advisor', 'UICatalogAdvisor'),
  page(types.RECEIPT, 'Receipt', 'UICatalogReceipt'),
  page(types.BOX_INPUT, 'BoxInput', 'UICatalogBoxInput'),
  page(types.BOX_INPUT_FIELDS, 'BoxInputFields', 'UICatalogBoxInputFields'),
  page(types.PAYMENT_V2, 'PaymentV2', 'UICatalogPaymentV2', optionsNoHeader),
  page(types.GIRO_SCANNER, 'GiroScanner', 'UICatalogGiroScanner'),
  page(types.CURRENCY_CONVERTER, 'CurrencyConverter', 'UICatalogCurrencyConverter'),
  page(types.SWIPE_ACTIONS, 'SwipeActions', 'UICatalogSwipeActions'),
  page(types.SUCCESS_RECEIPT, 'SimpleActionReceipt', 'UICatalogSimpleActionReceipt'),
  page(types.DRAG_DROP_TRANSFER, 'DragDropTransfer', 'UICatalogDragDropTransfer'),
  page(types.TK_LOAN_CALCULATION, 'TKLoanCalculation', 'UICatalogTKLoanCalculation'),
  page(
    types.WHEEL_SELECT_INPUT,
    'WheelSelectInput',
    'UICatalogWheelSelectInput',
    optionsNoGestures,
  ),
  page(types.TEXT, 'Text', 'UICatalogText'),
  page(types.ACCESSIBILITY, 'Accessibility', 'UICatalogAccessibility'),
  page(types.BAROMETER, 'Barometer', 'UICatalogBarometer'),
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
