import { useAvailableCoverageAccounts } from '~/api/queries/accounts/useAvailableCoverageAccounts';
import type { TarnAccount } from '~/api/types/accounts';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { AddCoverageAccount } from './AddCoverageAccount';
import { CoverageAccountItem } from './CoverageAccountItem';
import { getAccountKeys } from './overdraftForm';

/** The accounts that money comes from, in the order in which the bank draws on them. */
export const CoverageAccounts = ({
  mandatoryFormField: { label, validationRules },
}: {
  mandatoryFormField: MandatoryFieldConfig;
}) => {
  const { navigateRequest } = useAppNavigation();
  const protectedAccount = useFormValues().getValue('protectedAccount') as TarnAccount | undefined;
  const { value: coverageAccounts = [], change } = useRuledField<readonly TarnAccount[]>(
    'coverageAccounts',
    validationRules,
  );
  const isOpen = useIsSceneOpen();
  const available = useAvailableCoverageAccounts(
    protectedAccount && { accountCombinedKey: protectedAccount.accountCombinedKey },
  );
  useErrorHandler(available.data ? undefined : available.error, NO_ACTION_ERROR_CONFIG);

  const openAccountScene = async () => {
    const { data: accounts } = available.data ? available : await available.refetch();
    if (!accounts || !isOpen()) {
      return;
    }
    navigateRequest(
      MutedSceneProcedures.inputAccountSelectScene(
        {
          accounts,
          disabledAccounts: getAccountKeys(coverageAccounts),
          localeCurrencyAccountsOnly: true,
          onAccountPress: (account: TarnAccount) => change([...coverageAccounts, account]),
        },
        label,
      ),
    );
  };

  return (
    <>
      {coverageAccounts.map((account) => (
        <CoverageAccountItem
          key={account.accountCombinedKey}
          account={account}
          onDeletePress={() => change(coverageAccounts.filter((other) => other !== account))}
        />
      ))}
      <AddCoverageAccount
        onPress={openAccountScene}
        disabled={!protectedAccount}
        isFetching={available.isFetching}
      />
    </>
  );
};
