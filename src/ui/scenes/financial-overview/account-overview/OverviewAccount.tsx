import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { AccountListItem } from '~/ui/views/accounts/AccountListItem';

type Props = { account: TarnAccount | TinkAccount; hasSharedCurrencyCode: boolean };

/** An account of the overview: pressed, it opens. */
export const OverviewAccount = ({ account, hasSharedCurrencyCode }: Props) => {
  const { labels } = useLabelProvider<'accessibilityLabelAccountItem'>();
  const { navigateRequest } = useAppNavigation();
  const { accountCombinedKey } = account;
  const openAccount = () =>
    navigateRequest(
      SceneProcedures.accountScene({
        accountCombinedKey,
        colorPairBrandVariation: colorScheme.commonColors.financial,
      }),
    );
  return (
    <AccountListItem
      account={account}
      primaryBalanceWithCurrencyCode={!hasSharedCurrencyCode}
      fgColor={colorScheme.foregroundColors.dark}
      onPress={openAccount}
      // The list draws the lines between accounts, which a drag bends.
      lastChild
      accessibilityLabelAccountItem={labels.accessibilityLabelAccountItem}
    />
  );
};
