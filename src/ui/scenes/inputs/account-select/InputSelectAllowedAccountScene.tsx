import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  useCreditAllowedAccounts,
  useDebitAllowedAccounts,
} from '~/core/accountHolders/usePayableAccounts';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { type AccountSelection, InputAccountSelectView } from './InputAccountSelectView';

export type InputSelectAllowedAccountScenePayload = AccountSelection & {
  /** The chosen account holders, unless given. */
  accountHolders?: readonly AccountHolder[];
  /** Whether money is taken from the account or paid into it. */
  state?: 'debit' | 'credit';
  accountProductTypeFilter?: readonly TarnAccount['productType'][];
  colorPairBrandVariation?: ColorPair;
};

const testIds = obtainFunctionalTestElements(SceneType.INPUT_SELECT_ALLOWED_ACCOUNT);

const InputSelectAllowedAccountSceneView = ({
  route: { params },
}: SceneProps<InputSelectAllowedAccountScenePayload>) => {
  const { accountHolders, state, accountProductTypeFilter, ...selection } = params.payload ?? {};
  const debitAllowed = useDebitAllowedAccounts(accountHolders);
  const creditAllowed = useCreditAllowedAccounts(accountHolders);
  const { accounts, error } = state === 'debit' ? debitAllowed : creditAllowed;
  return (
    <InputAccountSelectView
      {...selection}
      sceneTitle={params.title}
      accounts={accounts.filter(
        ({ productType }) => accountProductTypeFilter?.includes(productType) ?? true,
      )}
      error={error}
      testID={testIds.inputAccountItemTestId}
    />
  );
};

export const InputSelectAllowedAccountScene = sceneConnect(InputSelectAllowedAccountSceneView, {
  sceneType: SceneType.INPUT_SELECT_ALLOWED_ACCOUNT,
});
