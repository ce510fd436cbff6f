/**
 * All that an extension may use of the app, so that what lies behind can change. It leads to most of
 * the app: import it from the extension's scenes and load those at their first visit, or every
 * customer's first download holds them.
 */
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';

export { VyxApi } from '~/api/client/VyxApi';
export { Country } from '~/api/types/Country';
export { CurrencyCode } from '~/api/types/CurrencyCode';
export type { LocalCustomerSettings } from '~/api/types/customerSettings';
export type { DateString } from '~/api/types/dates';
export { AccountHolderType } from '~/api/types/enums';
export { SegmentType } from '~/api/types/SegmentType';
export type { UserInformation } from '~/api/types/users';
export {
  getAppVersionBuild,
  getBundleId,
  getOsName,
  getSystemVersion,
  isProduction,
} from '~/base/config/deviceInfo';
export { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
export { createAction } from '~/base/createAction';
export { createLogger } from '~/base/createLogger';
export { uuid } from '~/base/helpers/uuid';
export { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
export type {
  ContainsAllRule,
  ContainsAnyRule,
  CustomFunctionRule,
  ExceptAllRule,
  ExceptAnyRule,
  FileSizeRule,
  FixedLengthRule,
  MaxLengthRule,
  MaxValueRule,
  MinLengthRule,
  MinValueRule,
  RegexRule,
  RequiredRule,
} from '~/content/dataContext/ValidationRules';
export type { I18nLocale } from '~/content/formatting/i18nLocales';
export type { PluginNavigation } from '~/core/extensions/createPluginFacade';
export {
  type EnvironmentSwitcherExtension,
  type EventsExtension,
  ExtensionType,
  type HubSpokeSceneExtension,
  type LifeCycleExtension,
  type NavigationExtension,
  type NetworkLayerConfig,
  type PluginConfigExtension,
  type SceneExtension,
  type SettingsItemConfig,
  SettingsItemConfigType,
  type TabBarExtension,
  type TreatAllUsersAlike,
} from '~/core/extensions/Extension';
export { lookupExtension } from '~/core/extensions/extensionRegistry';
export { StateProvider } from '~/core/extensions/StateProvider';
export { usePluginConfig } from '~/core/extensions/usePluginConfig';
export { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
export type { SceneColorConfig } from '~/core/navigation/ColorTheme';
export {
  N5MainTabNavigationRoutes,
  type TabIconName,
  TabIconOptions,
} from '~/core/navigation/routeNames';
export type { SceneConfig } from '~/core/navigation/SceneConfig';
export {
  mutedColorTheme as plainColorTheme,
  primeColorTheme,
} from '~/core/navigation/sceneColorConfigs';
export { useScrollEvent } from '~/ui/components/animation/useScrollEvent';
export { BadgeIcon, type BadgeIconProps } from '~/ui/components/badges/BadgeIcon';
export {
  getInitialsColorPair,
  type InitialsColorPair,
} from '~/ui/components/badges/getInitialsColorPair';
export { getInitialsForName } from '~/ui/components/badges/getInitialsForName';
export { Button } from '~/ui/components/buttons/Button';
export { ButtonShy } from '~/ui/components/buttons/ButtonShy';
export {
  ContentButton,
  ContentType as ContentButtonType,
} from '~/ui/components/buttons/ContentButton';
export { IconN80Button } from '~/ui/components/buttons/IconN80Button';
export { IconN112Button } from '~/ui/components/buttons/IconN112Button';
export { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
export { Switch } from '~/ui/components/buttons/Switch';
export { Dialog } from '~/ui/components/dialog/Dialog';
export type { ModalOptions } from '~/ui/components/dialog/DialogOptions';
export { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
export { DatePicker } from '~/ui/components/form/date-picker/DatePicker';
export {
  FieldTextInput,
  type FieldTextInputProps,
} from '~/ui/components/form/fields/FieldTextInput';
export { FieldTextInputListRow } from '~/ui/components/form/fields/FieldTextInputListRow';
export {
  FieldTextInputValidator,
  type FieldTextInputValidatorProps,
} from '~/ui/components/form/fields/FieldTextInputValidator';
export { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
export { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
export { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
export {
  TextInputPrime,
  type TextInputPrimeProps,
} from '~/ui/components/form/text-input-prime/TextInputPrime';
export { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
export { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
export { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
export { IconMapN80 } from '~/ui/components/icons/IconMapN80';
export { IconMapN112 } from '~/ui/components/icons/IconMapN112';
export { Conditional } from '~/ui/components/layout/Conditional';
export { createDropShadow } from '~/ui/components/layout/createDropShadow';
export { ListRowCheckbox } from '~/ui/components/list-rows/ListRowCheckbox';
export { ListRowRecord } from '~/ui/components/list-rows/ListRowRecord';
export { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
export { ListRowTouch } from '~/ui/components/list-rows/ListRowTouch';
export { LoadView } from '~/ui/components/loading/LoadView';
export { Spinner } from '~/ui/components/loading/Spinner';
export { SceneBackground } from '~/ui/components/scene/SceneBackground';
export { PullRefreshContainer } from '~/ui/components/scroll/PullRefreshContainer';
export { NSwipeApprove } from '~/ui/components/swipe-approve/NSwipeApprove';
export { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
export { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
export { CapsuleScrollContent } from '~/ui/components/tabs/CapsuleScrollContent';
export {
  type CapsuleScrollTabProps,
  CapsuleScrollTabs,
} from '~/ui/components/tabs/CapsuleScrollTabs';
export { ScrollableTabs } from '~/ui/components/tabs/ScrollableTabs';
export type { ScrollableTabItem } from '~/ui/components/tabs/ScTab';
export { TabScrollScreen } from '~/ui/components/tabs/TabScrollScreen';
export { useCapsuleScrollProps } from '~/ui/components/tabs/useCapsuleScrollProps';
export type { BrandFontSizes } from '~/ui/components/text/brandFontAdjustmentRules';
export { TextBrand } from '~/ui/components/text/TextBrand';
export { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';
export { colorScheme } from '~/ui/components/theme/colorScheme';
export { AssocNavigationType } from './AssocNavigationType';
export { sceneLibraryMain } from './sceneLibraryMain';

/** The actions that an object of action creators makes. */
export type ActionsUnion<Creators extends Record<string, (...args: never[]) => unknown>> =
  ReturnType<Creators[keyof Creators]>;

/** One field of a form. */
export type SimpleInput = MandatoryFieldConfig &
  Required<Pick<MandatoryFieldConfig, 'id' | 'type'>>;

/** A field in which text is typed. */
export type TextInput = SimpleInput & {
  type: 'text' | 'email' | 'password' | 'number' | 'formattedNumber' | 'phoneNumber' | 'textArea';
};
