import {
  useCreditAllowedAccounts,
  useDebitAllowedAccounts,
} from '~/api/queries/accounts/usePayableAccounts';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import { obtainFunctionalTestElements } from '~/app/functionalTestIds';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { SceneType } from '~/ui/navigation5/SceneType';
import { type SceneProps, sceneConnect } from '~/ui/navigation5/sceneConnect';
import { type AccountSelection, InputAccountSelectView } from './InputAccountSelectView';

type Payload = AccountSelection & {
  /** The chosen account holders, unless given. */
  accountHolders?: readonly AccountHolder[];
  /** Whether money is taken from the account or paid into it. */
  state?: 'debit' | 'credit';
  accountProductTypeFilter?: readonly TarnAccount['productType'][];
  colorPairBrandVariation?: ColorPair;
};

const testIds = obtainFunctionalTestElements(SceneType.INPUT_SELECT_ALLOWED_ACCOUNT);

const InputSelectAllowedAccountSceneView = ({ route: { params } }: SceneProps<Payload>) => {
  const { accountHolders, state, accountProductTypeFilter, ...selection } = params.payload ?? {};
  const debitAllowed = useDebitAllowedAccounts(accountHolders);
  const creditAllowed = useCreditAllowedAccounts(accountHolders);
  const { accounts } = state === 'debit' ? debitAllowed : creditAllowed;
  return (
    <InputAccountSelectView
      {...selection}
      sceneTitle={params.title}
      accounts={accounts.filter(
        ({ productType }) => accountProductTypeFilter?.includes(productType) ?? true,
      )}
      testID={testIds.inputAccountItemTestId}
    />
  );
};

export const InputSelectAllowedAccountScene = sceneConnect(InputSelectAllowedAccountSceneView, {
  sceneType: SceneType.INPUT_SELECT_ALLOWED_ACCOUNT,
});
