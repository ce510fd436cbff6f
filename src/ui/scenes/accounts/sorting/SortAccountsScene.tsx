import { useUpdateAccountSortOrder } from '~/api/queries/accounts/useUpdateAccountSortOrder';
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { AccountMovableItem } from './AccountMovableItem';
import { SortingContainer } from './SortingContainer';

export type SortAccountsScenePayload = { accounts: readonly TarnAccount[] };

const SortAccounts = ({ route }: SceneProps<SortAccountsScenePayload>) => {
  const { mutateAsync: updateAccountSortOrder } = useUpdateAccountSortOrder();
  return (
    <SortingContainer
      items={route.params.payload.accounts}
      getKey={({ accountCombinedKey }) => accountCombinedKey}
      renderItem={(account, props) => <AccountMovableItem {...props} account={account} />}
      saveOrder={(accounts) =>
        updateAccountSortOrder({
          accounts: accounts.map(({ accountCombinedKey }) => ({ accountCombinedKey })),
        })
      }
    />
  );
};

/** The order in which the accounts of one agreement are listed. */
export const SortAccountsScene = sceneConnect(SortAccounts, { sceneType: SceneType.SORT_ACCOUNTS });
