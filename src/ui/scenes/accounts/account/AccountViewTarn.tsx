import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import type { TarnAccount } from '~/api/types/accounts';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ActivityEntry } from '~/ui/views/account-activity/flattenSections';
import { useAccountTransactionLayout } from '~/ui/views/account-activity/useAccountTransactionLayout';
import { AccessibleAccountView } from './AccessibleAccountView';
import { AccountView } from './AccountView';
import { useAccountActivity } from './useAccountActivity';
import { useAccountHeaderOptions } from './useAccountHeaderOptions';
import { useActivityRows } from './useActivityRows';

type Props = {
  account: TarnAccount;
  colorPairBrandVariation: ColorPairBrandVariation;
  /** Of the menu's button. */
  testID?: string;
};

/** An account at the bank: its balance, what lies ahead and what has happened. */
export const AccountViewTarn = ({ account, colorPairBrandVariation, testID }: Props) => {
  const list = useRef<FlashListRef<ActivityEntry>>(null);
  // Otherwise the results of a search would begin somewhere above the screen.
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  const activity = useAccountActivity(account, scrollToTop);
  const { bulkSelector, search, data } = activity;

  const { transactionBulkSelectorActive, closeTransactionBulkSelector } = bulkSelector;
  const activeColorPair = transactionBulkSelectorActive
    ? colorScheme.actionColors.action
    : colorPairBrandVariation;
  useFocusAwareStatusBar(activeColorPair.fg.theme);
  useAccountHeaderOptions({
    color: activeColorPair.fg.color,
    isSearching: search.searchInputProps.active,
    isSelecting: transactionBulkSelectorActive,
    closeSelection: closeTransactionBulkSelector,
  });

  const viewProps = {
    account,
    activity,
    colorPairBrandVariation: activeColorPair,
    layout: useAccountTransactionLayout(data.hasFuturePaymentItems, data.showFuturePayments),
    renderItem: useActivityRows({
      accountCombinedKey: account.accountCombinedKey,
      bulkSelector,
      reconciliationUpdateRequest: data.reconciliationUpdateRequestHandler,
    }),
  };
  return (
    <>
      <ScreenReaderConditional.On>
        <AccessibleAccountView {...viewProps} />
      </ScreenReaderConditional.On>
      <ScreenReaderConditional.Off>
        <AccountView {...viewProps} list={list} testID={testID} />
      </ScreenReaderConditional.Off>
    </>
  );
};
