import type { AccountGroup } from '~/api/queries/accounts/accountGroups';
import type { TarnAccountHolder, TinkAccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { ACCOUNT_VIEW_HEIGHT } from '~/ui/views/accounts/AccountListItemView';
import {
  ACCOUNT_HEADER_HEIGHT,
  TARN_ACCOUNT_SECTION_FOOTER_HEIGHT,
  TARN_ACCOUNT_SECTION_HEADER_HEIGHT_LARGE,
  TARN_ACCOUNT_SECTION_HEADER_HEIGHT_SMALL,
  TINK_ACCOUNT_SECTION_HEADER_FIRST_CHILD_HEIGHT,
  TINK_ACCOUNT_SECTION_HEADER_HEIGHT,
  TINK_SECTION_FOOTER_HEIGHT,
} from './overviewMeasures';

export const DraggableItemType = {
  ACCOUNT_HEADER: 'AccountHeader',
  TARN_ACCOUNT: 'TarnAccount',
  TARN_ACCOUNT_SECTION_HEADER: 'TarnAccountSectionHeader',
  TARN_ACCOUNT_FOOTER: 'TarnAccountFooter',
  TINK_ACCOUNT: 'TinkAccount',
  TINK_ACCOUNTS_SECTION_HEADER: 'TinkAccountsSectionHeader',
  TINK_SECTION_FOOTER: 'TinkSectionFooter',
} as const;
export type DraggableItemType = (typeof DraggableItemType)[keyof typeof DraggableItemType];

type ItemOf<Type extends DraggableItemType, Fields extends object = object> = Fields & {
  readonly draggableItemType: Type;
  /** Exactly as tall as it is drawn: the list computes all positions from it. */
  readonly height: number;
  readonly isDraggable: boolean;
  /** Whether a line is drawn under it. */
  readonly hasBorder?: boolean;
};

export type OverviewItem =
  | ItemOf<typeof DraggableItemType.ACCOUNT_HEADER>
  | ItemOf<typeof DraggableItemType.TARN_ACCOUNT, { readonly account: TarnAccount }>
  | ItemOf<
      typeof DraggableItemType.TARN_ACCOUNT_SECTION_HEADER,
      { readonly accountHolder: TarnAccountHolder }
    >
  | ItemOf<typeof DraggableItemType.TARN_ACCOUNT_FOOTER>
  | ItemOf<typeof DraggableItemType.TINK_ACCOUNT, { readonly account: TinkAccount }>
  | ItemOf<
      typeof DraggableItemType.TINK_ACCOUNTS_SECTION_HEADER,
      { readonly accountHolder: TinkAccountHolder; readonly firstChild: boolean }
    >
  | ItemOf<typeof DraggableItemType.TINK_SECTION_FOOTER>;

const accountHeader: OverviewItem = {
  draggableItemType: DraggableItemType.ACCOUNT_HEADER,
  height: ACCOUNT_HEADER_HEIGHT,
  isDraggable: false,
};

const tarnFooter: OverviewItem = {
  draggableItemType: DraggableItemType.TARN_ACCOUNT_FOOTER,
  height: TARN_ACCOUNT_SECTION_FOOTER_HEIGHT,
  isDraggable: false,
};

const tinkFooter: OverviewItem = {
  draggableItemType: DraggableItemType.TINK_SECTION_FOOTER,
  height: TINK_SECTION_FOOTER_HEIGHT,
  isDraggable: false,
};

export const createTarnItems = (
  groups: readonly AccountGroup<TarnAccount, TarnAccountHolder>[],
  isDraggable: boolean,
): OverviewItem[] => [
  ...[...groups]
    .sort((a, b) => a.accountHolder.sortingKey - b.accountHolder.sortingKey)
    .flatMap(({ accountHolder, accounts }, position): OverviewItem[] => [
      {
        draggableItemType: DraggableItemType.TARN_ACCOUNT_SECTION_HEADER,
        accountHolder,
        height:
          position === 0
            ? TARN_ACCOUNT_SECTION_HEADER_HEIGHT_SMALL
            : TARN_ACCOUNT_SECTION_HEADER_HEIGHT_LARGE,
        isDraggable: false,
      },
      ...accounts.map(
        (account, index): OverviewItem => ({
          draggableItemType: DraggableItemType.TARN_ACCOUNT,
          account,
          height: ACCOUNT_VIEW_HEIGHT,
          isDraggable,
          hasBorder: index < accounts.length - 1,
        }),
      ),
    ]),
  tarnFooter,
];

export const createTinkItems = (
  groups: readonly AccountGroup<TinkAccount, TinkAccountHolder>[],
  isInviting: boolean,
): OverviewItem[] => [
  ...groups.flatMap(({ accountHolder, accounts }, position): OverviewItem[] => [
    {
      draggableItemType: DraggableItemType.TINK_ACCOUNTS_SECTION_HEADER,
      accountHolder,
      firstChild: position === 0,
      height:
        position === 0
          ? TINK_ACCOUNT_SECTION_HEADER_FIRST_CHILD_HEIGHT
          : TINK_ACCOUNT_SECTION_HEADER_HEIGHT,
      isDraggable: false,
    },
    ...accounts.map(
      (account, index): OverviewItem => ({
        draggableItemType: DraggableItemType.TINK_ACCOUNT,
        account,
        height: ACCOUNT_VIEW_HEIGHT,
        isDraggable: false,
        hasBorder: index < accounts.length - 1,
      }),
    ),
  ]),
  ...(isInviting ? [tinkFooter] : []),
];

/** Sorting and opening accounts stand in a header that only banks with the other accounts have. */
export const joinItems = (
  tarnItems: readonly OverviewItem[],
  tinkItems: readonly OverviewItem[],
  isPsd2Available: boolean,
): readonly OverviewItem[] =>
  isPsd2Available ? [accountHeader, ...tarnItems, ...tinkItems] : tarnItems;

export const getItemKey = (item: OverviewItem): string => {
  if ('account' in item) {
    return item.account.accountCombinedKey;
  }
  return 'accountHolder' in item
    ? `${item.draggableItemType}-${item.accountHolder.id}`
    : item.draggableItemType;
};
