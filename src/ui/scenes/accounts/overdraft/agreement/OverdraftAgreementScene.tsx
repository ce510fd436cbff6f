import { useSelector } from 'react-redux';
import { useListAvoidOverdraftAgreements } from '~/api/queries/accounts/useListAvoidOverdraftAgreements';
import { useReadAnew } from '~/api/queries/readAnew';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import {
  getAgreementAccounts,
  listSweepAgreements,
  OverdraftAgreementSceneMode,
} from '../getAvoidOverdraftAgreementOptions';
import { OverdraftAgreementCreateEdit } from './OverdraftAgreementCreateEdit';
import type { OverdraftAgreementChoice } from './overdraftForm';

export type OverdraftAgreementScenePayload = OverdraftAgreementChoice & {
  sceneMode: OverdraftAgreementSceneMode;
};

const OverdraftAgreement = ({ route }: SceneProps<OverdraftAgreementScenePayload>) => {
  const { sceneMode, sweepAgreement, preselectedProtectedAccount } = route.params.payload;
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  // Without the list, the bank judges whether an account may be part of another agreement. It is asked for
  // again when one is saved, and the form must stay meanwhile.
  const { data, isFetched } = useListAvoidOverdraftAgreements({ agreements }, useReadAnew());
  const isCreate = sceneMode === OverdraftAgreementSceneMode.CREATE;
  const isEdit = sceneMode === OverdraftAgreementSceneMode.EDIT && sweepAgreement !== undefined;
  // Found by its own key: another one may protect the same account.
  const currentAgreement =
    listSweepAgreements(data?.reverseSweeps).find(
      (listed) => listed.sweepAgreement === sweepAgreement?.sweepAgreement,
    ) ?? sweepAgreement;
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      {(isCreate || isEdit) && (
        <LoadView loading={!isFetched}>
          <OverdraftAgreementCreateEdit
            sweepAgreement={isEdit ? currentAgreement : undefined}
            preselectedProtectedAccount={preselectedProtectedAccount}
            excludedAccounts={getAgreementAccounts(data?.reverseSweeps)}
          />
        </LoadView>
      )}
    </SceneBackground>
  );
};

/** A new agreement against overdrafts, or a change of one. */
export const OverdraftAgreementScene = sceneConnect(OverdraftAgreement, {
  sceneType: SceneType.OVERDRAFT_AGREEMENT,
});
