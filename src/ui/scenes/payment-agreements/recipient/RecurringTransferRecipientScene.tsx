import { ScrollView } from 'react-native';
import { isTarnAccount } from '~/api/guards/accountGuards';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  useCreditAllowedAccounts,
  useGroupAccounts,
} from '~/core/accountHolders/usePayableAccounts';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { AccountListGroup } from '~/ui/views/accounts/AccountListGroup';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import type {
  RecipientPayload,
  RecurringTransferRecipient,
} from '../shared/RecurringTransferRecipient';
import { ExternalRecipientButton } from './ExternalRecipientButton';

const { recipientAccountItemTestId } = obtainFunctionalTestElements(
  SceneType.RECURRING_TRANSFER_RECIPIENT,
);

const RecurringTransferRecipientChoice = ({ route: { params } }: SceneProps<RecipientPayload>) => {
  const { recipient, onSelectRecipient } = params.payload;
  const { accounts, error } = useCreditAllowedAccounts();
  const groups = useGroupAccounts(accounts) ?? [];
  const answer = useSceneAnswer();
  const select = (chosen: RecurringTransferRecipient) => answer(() => onSelectRecipient(chosen));
  return (
    <HubSpokeContainer headerTitle={params.title}>
      <ExternalRecipientButton recipient={recipient} onSelectRecipient={select} />
      <ScrollView>
        {error && <FailedListPlaceholder error={error} />}
        {groups.map((group) => (
          <AccountListGroup
            key={group.accountHolder.id}
            group={group}
            hasSharedCurrencyCode={sharedCurrencyCode(accounts)}
            onAccountPress={(account) => isTarnAccount(account) && select(account)}
            testID={recipientAccountItemTestId}
          />
        ))}
      </ScrollView>
    </HubSpokeContainer>
  );
};

/** The customer's own accounts, and the way to any other. */
export const RecurringTransferRecipientScene = sceneConnect(RecurringTransferRecipientChoice, {
  sceneType: SceneType.RECURRING_TRANSFER_RECIPIENT,
});
