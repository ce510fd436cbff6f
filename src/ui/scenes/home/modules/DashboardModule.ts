import type { ComponentType, Ref, RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** The bank's content names the modules so. */
export const DashboardModuleType = {
  ACCOUNT: 'Accounts',
  ACTIVITY: 'Activity',
  TEST: 'Test',
  TEST_2: 'Test2',
  PSD2_NAV: 'PSD2Nav',
  PROMOTION_INFO: 'PromotionInfo',
  PAYMENT_CARD: 'PaymentCard',
  PAYMENT_CARD_V2: 'PaymentCardV2',
  CURRENCY_CONVERTER: 'CurrencyConverter',
  ADVISOR: 'Advisor',
} as const;
export type DashboardModuleType = (typeof DashboardModuleType)[keyof typeof DashboardModuleType];

export const DashboardModuleSizes = {
  UNI: 'Uni',
  QUADRANT: 'Quadrant',
  SEMI: 'Semi',
  DODRANT: 'Dodrant',
  TRIENT: 'Trient',
  TRIENT_DOUBLE: 'TrientDouble',
} as const;
export type DashboardModuleSizes = (typeof DashboardModuleSizes)[keyof typeof DashboardModuleSizes];

const partsOfCard: Record<DashboardModuleSizes, number> = {
  Uni: 1,
  Quadrant: 1 / 4,
  Semi: 1 / 2,
  Dodrant: 3 / 4,
  Trient: 1 / 3,
  TrientDouble: 2 / 3,
};

/** How much of the dashboard's list a module takes. */
export const getModuleSize = (cardSizeUni: number, size: DashboardModuleSizes) =>
  cardSizeUni * (partsOfCard[size] ?? 0);

export type DashboardModuleConfig = {
  readonly type: DashboardModuleType;
  readonly size: DashboardModuleSizes;
  /** A tap lets the module's card grow over the whole dashboard. */
  readonly sharedElement: boolean;
};

/** What the card in the list offers to its grown copy, which keeps it at the same page. */
export type ModuleHandle = { scrollToIndex: (index: number) => void };

export type DashboardModuleProps = {
  module: DashboardModuleConfig;
  /** Of the module's slot in the list. */
  height: number;
  index: number;
  /** The list's vertical offset, below 0 while it is pulled down. */
  animatedValue: SharedValue<number>;
  totalNumberOfModules: number;
  cardSizeUni: number;
  containerHeight: number;
  moduleRef?: RefObject<ModuleHandle | null>;
  testID?: string;
};

/** Of the content that stands both in the module's card in the list and in the grown card. */
export type ModuleSharedContentProps = {
  semiHeight: number;
  fullheight: number;
  /** From 0 to 1 while the card grows; the copy in the list has none. */
  openValue?: SharedValue<number>;
  /** Whether this is the copy in the grown card. */
  sharedElement: boolean;
  /** Given to the copy in the list, which binds its handle to it. */
  ref?: Ref<ModuleHandle>;
  /** Given to the copy in the grown card, which moves the other one through it. */
  moduleRef?: RefObject<ModuleHandle | null>;
};

/** What draws a module. One that has no component takes its place in the list and stays empty. */
export type DashboardModuleViews = {
  readonly component?: ComponentType<DashboardModuleProps>;
  readonly sharedContent?: ComponentType<ModuleSharedContentProps>;
};
