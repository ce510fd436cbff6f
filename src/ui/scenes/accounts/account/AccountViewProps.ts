import type { ReactElement } from 'react';
import type { TarnAccount } from '~/api/types/accounts';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import type { AccountActivityItem } from '~/ui/views/account-activity/AccountListSection';
import type { useAccountTransactionLayout } from '~/ui/views/account-activity/useAccountTransactionLayout';
import type { AccountActivityState } from './useAccountActivity';

/** What both layouts of the account's screen are drawn from. */
export type AccountViewProps = {
  account: TarnAccount;
  activity: AccountActivityState;
  /** That of the selection while there is one. */
  colorPairBrandVariation: ColorPairBrandVariation;
  layout: ReturnType<typeof useAccountTransactionLayout>;
  renderItem: (item: AccountActivityItem) => ReactElement | null;
};
