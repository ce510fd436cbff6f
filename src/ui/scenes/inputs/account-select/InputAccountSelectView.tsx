import { ScrollView, StyleSheet, View } from 'react-native';
import { isTarnAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import { useIntl } from '~/content/formatting/useIntl';
import { useGroupAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { AccountListGroup } from '~/ui/views/accounts/AccountListGroup';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import { countryToCurrencyCode } from '../shared/countryToCurrencyCode';

/** Accounts by their combined keys. */
export type AccountSelection = {
  /** Only accounts in the currency of the bank's country. */
  localeCurrencyAccountsOnly?: boolean;
  onAccountPress?: (account: TarnAccount) => void;
  selectedAccount?: string;
  disabledAccounts?: readonly string[];
};

type Props = AccountSelection & {
  sceneTitle?: string;
  accounts: readonly TarnAccount[];
  /** Why there are none. */
  error?: Error | null;
  colorPairBrandVariation?: ColorPair;
  /** Of each account. */
  testID?: string;
};

/** The accounts of all chosen account holders, of which one is chosen. */
export const InputAccountSelectView = ({
  sceneTitle,
  accounts,
  error,
  localeCurrencyAccountsOnly = false,
  onAccountPress,
  selectedAccount,
  disabledAccounts,
  colorPairBrandVariation,
  testID,
}: Props) => {
  const localCurrency = countryToCurrencyCode[useIntl().country];
  const answer = useSceneAnswer();
  const offered = localeCurrencyAccountsOnly
    ? accounts.filter(({ accountBalance }) => accountBalance?.currencyCode === localCurrency)
    : accounts;
  const groups = useGroupAccounts(offered) ?? [];
  return (
    <HubSpokeContainer
      headerTitle={sceneTitle}
      backgroundColor={colorPairBrandVariation?.bg.color}
      colorSwatchForeground={colorPairBrandVariation?.fg}
      onGoBack={() => answer()}
    >
      <ScrollView>
        <View style={styles.spacer} />
        {error && <FailedListPlaceholder error={error} color={colorPairBrandVariation?.fg.color} />}
        {groups.map((group) => (
          <AccountListGroup
            key={group.accountHolder.id}
            group={group}
            hasSharedCurrencyCode={sharedCurrencyCode(offered)}
            selectedAccountCombinedKey={selectedAccount}
            disabledAccounts={disabledAccounts}
            colorPairBrandVariation={colorPairBrandVariation}
            onAccountPress={(account) =>
              isTarnAccount(account) && answer(() => onAccountPress?.(account))
            }
            testID={testID}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

const styles = StyleSheet.create({ spacer: { height: 12 } });
