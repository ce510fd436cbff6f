import { StyleSheet, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAccountGroups } from '~/core/accountHolders/useAccounts';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountListItem } from '~/ui/views/accounts/AccountListItem';
import { OrderHeading } from './OrderHeading';

const useAccountGroup = (selfServiceAgreement: string | undefined) => {
  const { data, error } = useAccountGroups();
  const group = data?.tarnAccountsGroupList.find(
    ({ accountHolder }) => accountHolder.selfServiceAgreement === selfServiceAgreement,
  );
  // An outage at another bank is none of this screen.
  useErrorHandler(data ? undefined : error);
  return {
    isLoaded: data !== null,
    accountHolder: group?.accountHolder,
    accounts: group?.accounts,
  };
};

const noAccounts: readonly TarnAccount[] = [];

export type AccountOrderOverviewScenePayload = { selfServiceAgreement: string };

const AccountOrderOverviewSceneContent = ({
  route,
}: SceneProps<AccountOrderOverviewScenePayload>) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'accountsTitle'>();
  const { navigateRequest } = useAppNavigation();
  const {
    isLoaded,
    accountHolder,
    accounts = noAccounts,
  } = useAccountGroup(route.params.payload.selfServiceAgreement);

  return isLoaded ? (
    <SceneBackground navHeaderTop>
      <TextBrand text={accountHolder?.name} fontSizeName="rabbit" style={styles.name} />
      <OrderHeading
        title={labels.accountsTitle}
        editLabel={labels.sceneTitle}
        onEditPress={() => navigateRequest(MutedSceneProcedures.sortAccountsScene({ accounts }))}
      />
      <List
        data={accounts}
        keyExtractor={({ accountCombinedKey }) => accountCombinedKey}
        // In a new order, the list would move with the account that was on top.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item, index }) => (
          <View pointerEvents="none">
            <AccountListItem
              account={item}
              primaryBalanceWithCurrencyCode
              fgColor={colorScheme.foregroundColors.dark}
              lastChild={index === accounts.length - 1}
            />
          </View>
        )}
      />
    </SceneBackground>
  ) : null;
};

/** In which order the accounts of one agreement stand in the overview. */
export const AccountOrderOverviewScene = sceneConnect(AccountOrderOverviewSceneContent, {
  sceneType: SceneType.ACCOUNT_ORDER_OVERVIEW,
});

const styles = StyleSheet.create({ name: { marginTop: 20 } });
