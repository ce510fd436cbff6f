import { ScrollView } from 'react-native';
import { isTarnAccount } from '~/api/guards/accountGuards';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  useDebitAllowedAccounts,
  useGroupAccounts,
} from '~/core/accountHolders/usePayableAccounts';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { AccountListGroup } from '~/ui/views/accounts/AccountListGroup';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import type { PushNotificationCategory } from '../shared/pushNotificationCategories';
import type { PushNotificationSubscriptionConfig } from '../subscriptionRecords';

export type AccountSelectionScenePayload = {
  title: string;
  category: PushNotificationCategory;
  setSubscriptionsConfig: (config: PushNotificationSubscriptionConfig) => void;
  /** By their combined keys. */
  alreadySubscribedAccounts: readonly string[];
};

const AccountSelection = ({ route }: SceneProps<AccountSelectionScenePayload>) => {
  const { title, category, setSubscriptionsConfig, alreadySubscribedAccounts } = assertExists(
    route.params.payload,
  );
  const { navigateRequest } = useAppNavigation();
  const { accounts, error } = useDebitAllowedAccounts();
  const groups = useGroupAccounts(
    accounts.filter(
      ({ ownerList, accountCombinedKey }) =>
        ownerList.some((owner) => owner.isPrimaryOwner && owner.equalToUserLoggedOn) &&
        !alreadySubscribedAccounts.includes(accountCombinedKey),
    ),
  );
  return (
    <HubSpokeContainer headerTitle={title}>
      <ScrollView>
        {error && (
          <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {groups?.map((group) => (
          <AccountListGroup
            key={group.accountHolder.id}
            group={group}
            showHeader
            hasSharedCurrencyCode={sharedCurrencyCode(accounts)}
            onAccountPress={(account) =>
              isTarnAccount(account) &&
              navigateRequest(
                MutedSceneProcedures.pushNotificationSubscriptionAccountConfigureScene({
                  title: account.accountName,
                  category,
                  account,
                  setSubscriptionsConfig,
                }),
              )
            }
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** The customer's own accounts that can be watched for them. */
export const PushNotificationSubscriptionAccountSelectionScene = sceneConnect(AccountSelection, {
  sceneType: SceneType.PUSH_NOTIFICATION_SUBSCRIPTION_ACCOUNT_SELECTION,
});
