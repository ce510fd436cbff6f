import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { colorScheme } from '~/ui/components/theme/colorScheme';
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
