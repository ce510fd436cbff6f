/*
 * Builds fixed lists of feature flags for the mocked data context, one array per market suffix.
 * Small builder functions turn a flag name into a SitecoreFeature that is either on, off, or
 * conditional on operating system, customer segment or role. The conditional builders funnel
 * through enabledWhen, which fixes the shape of the condition, so the lists themselves read as one
 * line per flag. Nothing is evaluated here: a conditional entry just carries its rule as data for
 * whoever reads the flags. The arrays are built once when the module loads, and the NO and FO
 * exports share the SE array.
 */
import { SegmentType } from '~/api/types/SegmentType';
import { Role } from '~/api/types/users';
import {
  type SitecoreFeature,
  type SitecoreFeatureCondition,
  SitecoreFeatureFlagConditionalOperator,
  SitecoreFeatureFlagConditionKey,
  SitecoreFeatureFlagConditionType,
  SitecoreFeatureFlagStatus,
} from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';

/**
 * Leaves conditions out entirely, so the status alone says the flag is on, whatever the platform,
 * segment or role.
 */
const enabled = (name: SitecoreFeatureFlagName): SitecoreFeature => ({
  name,
  status: SitecoreFeatureFlagStatus.ENABLED,
});

/**
 * An explicit off entry keeps the flag present in the list with a DISABLED status, which is
 * different data from a flag that is left out of the list altogether.
 */
const disabled = (name: SitecoreFeatureFlagName): SitecoreFeature => ({
  name,
  status: SitecoreFeatureFlagStatus.DISABLED,
});

/**
 * Shared base of the platform, segment and role builders. The caller supplies operator, key and
 * value, while conditionType is excluded from the parameter type and written after the spread, so
 * ENABLED wins even if a wider object carrying its own conditionType is passed in. Swapping that
 * order would let such an object override it. The result holds exactly one condition, so a flag
 * that needs two rules at once cannot be expressed through this function as it stands.
 */
const enabledWhen = (
  name: SitecoreFeatureFlagName,
  condition: Omit<SitecoreFeatureCondition, 'conditionType'>,
): SitecoreFeature => ({
  name,
  status: SitecoreFeatureFlagStatus.CONDITIONAL,
  conditions: [{ ...condition, conditionType: SitecoreFeatureFlagConditionType.ENABLED }],
});

/**
 * Ties a flag to one operating system by exact match. For example, APPLE_PAY with 'ios' becomes
 * status CONDITIONAL with a single condition: key OS, operator EQUAL, value 'ios', conditionType
 * ENABLED. The literal union makes the compiler reject a misspelt platform, which would otherwise
 * yield a condition that matches neither one.
 */
const onPlatform = (name: SitecoreFeatureFlagName, value: 'ios' | 'android') =>
  enabledWhen(name, {
    operator: SitecoreFeatureFlagConditionalOperator.EQUAL,
    key: SitecoreFeatureFlagConditionKey.OS,
    value,
  });

/**
 * Exact match on the PRIVATE segment. It is the counterpart of forCompanies, which differs in the
 * segment value alone, so a flag moves between the two audiences by changing which builder wraps
 * it.
 */
const forPrivateCustomers = (name: SitecoreFeatureFlagName) =>
  enabledWhen(name, {
    operator: SitecoreFeatureFlagConditionalOperator.EQUAL,
    key: SitecoreFeatureFlagConditionKey.SEGMENT,
    value: SegmentType.PRIVATE,
  });

/** The demo's companies invest at the trading platform, and its private customers with the bank. */
const forCompanies = (name: SitecoreFeatureFlagName) =>
  enabledWhen(name, {
    operator: SitecoreFeatureFlagConditionalOperator.EQUAL,
    key: SitecoreFeatureFlagConditionKey.SEGMENT,
    value: SegmentType.BUSINESS,
  });

/**
 * Uses CONTAINS where the platform and segment builders use EQUAL, so the rule asks whether the
 * role is among the user's roles instead of comparing one whole value. Switching it to EQUAL would
 * change the meaning for a user who holds several roles.
 */
const forRole = (name: SitecoreFeatureFlagName, value: Role) =>
  enabledWhen(name, {
    operator: SitecoreFeatureFlagConditionalOperator.CONTAINS,
    key: SitecoreFeatureFlagConditionKey.ROLE,
    value,
  });

/**
 * Each flag name appears once, so a flag's state is changed by swapping the builder around it, not
 * by adding a second entry. This is the list that uses the platform and company builders:
 * APPLE_PAY goes to iOS, GOOGLE_PAY to Android and SAXO_INVESTMENT to the business segment.
 * AVOID_OVERDRAFTS and AVOID_OVERDRAFTS_BUSINESS carry the same role condition, so a role alone
 * cannot turn on one without the other.
 */
export const sitecoreFeaturesMockDA: SitecoreFeature[] = [
  enabled(SitecoreFeatureFlagName.CALCULATE_LOAN_PLAN),
  enabled(SitecoreFeatureFlagName.INVESTMENT_UNIVERSE),
  enabled(SitecoreFeatureFlagName.MORTGAGE_OVERVIEW),
  enabled(SitecoreFeatureFlagName.IMPORT_FILE_FOR_PAYMENT),
  enabled(SitecoreFeatureFlagName.ACCOUNT_OVERVIEW),
  onPlatform(SitecoreFeatureFlagName.APPLE_PAY, 'ios'),
  onPlatform(SitecoreFeatureFlagName.GOOGLE_PAY, 'android'),
  disabled(SitecoreFeatureFlagName.TERMS),
  enabled(SitecoreFeatureFlagName.BIOMETRIC_SIGNING),
  disabled(SitecoreFeatureFlagName.PERSONALISATION_TRACKING),
  enabled(SitecoreFeatureFlagName.PAYMENTS),
  forPrivateCustomers(SitecoreFeatureFlagName.COMMUNICATION),
  enabled(SitecoreFeatureFlagName.CONTACT),
  forPrivateCustomers(SitecoreFeatureFlagName.TAB_EXTENSION),
  forRole(SitecoreFeatureFlagName.BANK_SHOP, Role.PRODUCT_CREATE),
  disabled(SitecoreFeatureFlagName.SCAN_AND_PAY),
  enabled(SitecoreFeatureFlagName.FINANCIAL_OVERVIEW),
  enabled(SitecoreFeatureFlagName.ACTION_CENTER),
  enabled(SitecoreFeatureFlagName.PAYMENT_CARDS),
  enabled(SitecoreFeatureFlagName.DOCUMENTS_FOR_SIGNING),
  enabled(SitecoreFeatureFlagName.ARCHIVE),
  enabled(SitecoreFeatureFlagName.QUICK_MENU),
  forPrivateCustomers(SitecoreFeatureFlagName.MESSAGE_SUBSCRIPTION),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_CARD),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_LIFE_INSURANCE),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_LOAN),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_MORTGAGE),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_OTHER_INSURANCE),
  disabled(SitecoreFeatureFlagName.DATA_LOADER_SECURITIES),
  enabled(SitecoreFeatureFlagName.VAR_AVER),
  enabled(SitecoreFeatureFlagName.DLR_LOANS),
  enabled(SitecoreFeatureFlagName.PAYMENTS_ABROAD),
  enabled(SitecoreFeatureFlagName.PAYMENTS_GIRO),
  enabled(SitecoreFeatureFlagName.PAYMENTS_GIRO_SE),
  enabled(SitecoreFeatureFlagName.PAYMENTS_INTERNAL_TRANSFER),
  enabled(SitecoreFeatureFlagName.PAYMENTS_TRANSFER),
  enabled(SitecoreFeatureFlagName.PAYMENTS_TRANSFER_NO),
  enabled(SitecoreFeatureFlagName.RETRIEVE_CARD_PIN),
  enabled(SitecoreFeatureFlagName.INVESTMENT_AGREEMENTS),
  enabled(SitecoreFeatureFlagName.EDIT_RECURRING_TRANSFER),
  disabled(SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE),
  forCompanies(SitecoreFeatureFlagName.SAXO_INVESTMENT),
  enabled(SitecoreFeatureFlagName.GIRO_SCANNER),
  forPrivateCustomers(SitecoreFeatureFlagName.TRANSACTION_FILTER),
  disabled(SitecoreFeatureFlagName.TAB_NAVIGATION_LABELS),
  enabled(SitecoreFeatureFlagName.RECONCILIATION),
  enabled(SitecoreFeatureFlagName.CURRENCY_CONVERTER),
  enabled(SitecoreFeatureFlagName.TK_LOAN_CALCULATION),
  enabled(SitecoreFeatureFlagName.E_BOKS),
  enabled(SitecoreFeatureFlagName.VELTO_INVEST),
  enabled(SitecoreFeatureFlagName.PENSIONS_INFO),
  forPrivateCustomers(SitecoreFeatureFlagName.INVESTMENT_INSTANT_PRICE),
  forPrivateCustomers(SitecoreFeatureFlagName.TRANSFER_LIMIT),
  enabled(SitecoreFeatureFlagName.INVESTMENT_BUY_SELL),
  enabled(SitecoreFeatureFlagName.INVESTMENT_VIEW_EXPIRED_ORDERS),
  forRole(SitecoreFeatureFlagName.AVOID_OVERDRAFTS, Role.AVOID_OVERDRAFT),
  forRole(SitecoreFeatureFlagName.AVOID_OVERDRAFTS_BUSINESS, Role.AVOID_OVERDRAFT),
  enabled(SitecoreFeatureFlagName.STORE_RATING),
  enabled(SitecoreFeatureFlagName.ORDER_CARD),
  enabled(SitecoreFeatureFlagName.DRAG_AND_DROP_TRANSFER),
  enabled(SitecoreFeatureFlagName.RELEASE_NOTES),
  disabled(SitecoreFeatureFlagName.EDIT_CUSTOMER_INFORMATION),
  enabled(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION),
  enabled(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION_ORDER),
  forRole(SitecoreFeatureFlagName.DASHBOARD_CARD_WIDGET, Role.CARDS),
  enabled(SitecoreFeatureFlagName.INVESTMENT_GENERAL_MEETINGS),
  forPrivateCustomers(SitecoreFeatureFlagName.PSD2),
  enabled(SitecoreFeatureFlagName.REORDER_CARD),
  disabled(SitecoreFeatureFlagName.CONFIRM_USER_INFORMATION),
  enabled(SitecoreFeatureFlagName.PSK_INSURANCE),
  enabled(SitecoreFeatureFlagName.APPLE_PAY_SPLASH_SCREEN),
  forPrivateCustomers(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN),
];

/**
 * Written out separately instead of being derived from the DA list, so a flag added there does not
 * appear here by itself. The two differ in membership as well as state: EINVOICE_AGREEMENTS is
 * listed here but not in DA, while APPLE_PAY and GOOGLE_PAY are in DA but not here. COMMUNICATION
 * is on for everyone here and limited to private customers in DA, and SAXO_INVESTMENT is off here.
 * Edits to this array also reach the NO and FO exports below.
 */
export const sitecoreFeaturesMockSE: SitecoreFeature[] = [
  enabled(SitecoreFeatureFlagName.CALCULATE_LOAN_PLAN),
  enabled(SitecoreFeatureFlagName.INVESTMENT_UNIVERSE),
  enabled(SitecoreFeatureFlagName.MORTGAGE_OVERVIEW),
  enabled(SitecoreFeatureFlagName.ACCOUNT_OVERVIEW),
  disabled(SitecoreFeatureFlagName.TERMS),
  disabled(SitecoreFeatureFlagName.BIOMETRIC_SIGNING),
  enabled(SitecoreFeatureFlagName.PAYMENTS),
  enabled(SitecoreFeatureFlagName.COMMUNICATION),
  disabled(SitecoreFeatureFlagName.SCAN_AND_PAY),
  enabled(SitecoreFeatureFlagName.FINANCIAL_OVERVIEW),
  enabled(SitecoreFeatureFlagName.ACTION_CENTER),
  enabled(SitecoreFeatureFlagName.EINVOICE_AGREEMENTS),
  enabled(SitecoreFeatureFlagName.PAYMENT_CARDS),
  enabled(SitecoreFeatureFlagName.DOCUMENTS_FOR_SIGNING),
  enabled(SitecoreFeatureFlagName.ARCHIVE),
  enabled(SitecoreFeatureFlagName.QUICK_MENU),
  enabled(SitecoreFeatureFlagName.PAYMENTS_ABROAD),
  enabled(SitecoreFeatureFlagName.PAYMENTS_GIRO),
  enabled(SitecoreFeatureFlagName.PAYMENTS_GIRO_SE),
  enabled(SitecoreFeatureFlagName.PAYMENTS_INTERNAL_TRANSFER),
  enabled(SitecoreFeatureFlagName.PAYMENTS_TRANSFER),
  enabled(SitecoreFeatureFlagName.PAYMENTS_TRANSFER_NO),
  disabled(SitecoreFeatureFlagName.RETRIEVE_CARD_PIN),
  enabled(SitecoreFeatureFlagName.INVESTMENT_AGREEMENTS),
  disabled(SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE),
  disabled(SitecoreFeatureFlagName.SAXO_INVESTMENT),
  forPrivateCustomers(SitecoreFeatureFlagName.TRANSACTION_FILTER),
  disabled(SitecoreFeatureFlagName.TAB_NAVIGATION_LABELS),
  enabled(SitecoreFeatureFlagName.RECONCILIATION),
  enabled(SitecoreFeatureFlagName.CURRENCY_CONVERTER),
  disabled(SitecoreFeatureFlagName.TK_LOAN_CALCULATION),
  disabled(SitecoreFeatureFlagName.E_BOKS),
  enabled(SitecoreFeatureFlagName.VELTO_INVEST),
  disabled(SitecoreFeatureFlagName.PENSIONS_INFO),
  disabled(SitecoreFeatureFlagName.INVESTMENT_INSTANT_PRICE),
  forPrivateCustomers(SitecoreFeatureFlagName.TRANSFER_LIMIT),
  enabled(SitecoreFeatureFlagName.INVESTMENT_BUY_SELL),
  enabled(SitecoreFeatureFlagName.INVESTMENT_VIEW_EXPIRED_ORDERS),
  forRole(SitecoreFeatureFlagName.AVOID_OVERDRAFTS, Role.AVOID_OVERDRAFT),
  forRole(SitecoreFeatureFlagName.AVOID_OVERDRAFTS_BUSINESS, Role.AVOID_OVERDRAFT),
  enabled(SitecoreFeatureFlagName.DRAG_AND_DROP_TRANSFER),
  enabled(SitecoreFeatureFlagName.RELEASE_NOTES),
  enabled(SitecoreFeatureFlagName.EDIT_CUSTOMER_INFORMATION),
  enabled(SitecoreFeatureFlagName.BANK_ID_ADMINITRATION),
  forRole(SitecoreFeatureFlagName.DASHBOARD_CARD_WIDGET, Role.CARDS),
  forPrivateCustomers(SitecoreFeatureFlagName.PSD2),
  enabled(SitecoreFeatureFlagName.REORDER_CARD),
  forPrivateCustomers(SitecoreFeatureFlagName.LIMIT_ADVISORS_TO_OWN),
];
/**
 * The same array object as the SE list, not a copy, so a change made in place through either name
 * shows up in both. Giving this market its own flags takes a separate array.
 */
export const sitecoreFeaturesMockNO = sitecoreFeaturesMockSE;
/**
 * Also points at the SE array, which makes three exported names for one list.
 */
export const sitecoreFeaturesMockFO = sitecoreFeaturesMockSE;
