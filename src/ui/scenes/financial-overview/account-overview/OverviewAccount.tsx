import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useOpenAccount } from '~/ui/scenes/accounts/shared/useOpenAccount';
import { AccountListItem } from '~/ui/views/accounts/AccountListItem';

type Props = { account: TarnAccount | TinkAccount; hasSharedCurrencyCode: boolean };

/** An account of the overview: pressed, it opens. */
export const OverviewAccount = ({ account, hasSharedCurrencyCode }: Props) => {
  const { labels } = useLabelProvider<'accessibilityLabelAccountItem'>();
  const openAccount = useOpenAccount(colorScheme.commonColors.financial);
  return (
    <AccountListItem
      account={account}
      primaryBalanceWithCurrencyCode={!hasSharedCurrencyCode}
      fgColor={colorScheme.foregroundColors.dark}
      onPress={() => openAccount(account)}
      // The list draws the lines between accounts, which a drag bends.
      lastChild
      accessibilityLabelAccountItem={labels.accessibilityLabelAccountItem}
    />
  );
};
