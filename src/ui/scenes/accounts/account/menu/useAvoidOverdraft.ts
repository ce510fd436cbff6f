import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApis } from '~/api/provider/VyxApiProvider';
import { getListAvoidOverdraftAgreementsQueryOptions } from '~/api/queries/accounts/useListAvoidOverdraftAgreements';
import { companySelectorSelector } from '~/app/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/app/errors/errorConfigs';
import { useDispatchError } from '~/app/errors/useDispatchError';
import { useGlobalActivity } from '~/app/globalActivity/useGlobalActivity';
import { compileAvoidOverdraftAccountIsAlreadyUsedForCoverageLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { SceneType } from '~/ui/navigation5/SceneType';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { getAvoidOverdraftAgreementOptions } from '../../overdraft/getAvoidOverdraftAgreementOptions';
import { AccountContextMenuAction } from './accountMenuActions';

const ACTIVITY_ID = AccountContextMenuAction.AVOID_OVERDRAFT;

const useCoverageMessage = () => {
  const { labels, generalLabels } =
    useLabelProvider<'avoidOverdraftAccountIsAlreadyUsedForCoverageAlertMessage'>(
      SceneType.ACCOUNT,
    );
  const { labels: serviceLabels } = useLabelProvider<'avoidOverdraft' | 'sceneTitle'>(
    SceneType.SERVICES,
  );
  return () =>
    Dialog.showModal({
      title: serviceLabels.avoidOverdraft,
      message: compileAvoidOverdraftAccountIsAlreadyUsedForCoverageLabel(
        labels.avoidOverdraftAccountIsAlreadyUsedForCoverageAlertMessage,
        { productAndServicesMenuItemLabel: serviceLabels.sceneTitle },
      ),
      buttons: [{ id: ModalButtonId.ACCEPT, title: generalLabels.okLabel, type: 'action' }],
    });
};

/** Opens the agreement that protects this account, or a new one. */
export const useAvoidOverdraft = (accountCombinedKey: string) => {
  const { api } = useApis();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const showCoverageMessage = useCoverageMessage();

  const openAgreement = async () => {
    const { reverseSweeps } = await queryClient.fetchQuery(
      getListAvoidOverdraftAgreementsQueryOptions(api, { agreements }),
    );
    const { isAccountUsedAsCoverageAccount, overdraftAgreementSceneMode, activeSweepAgreement } =
      getAvoidOverdraftAgreementOptions(reverseSweeps, accountCombinedKey);
    if (isAccountUsedAsCoverageAccount) {
      // Not waited for: the spinner would lie over it.
      void showCoverageMessage();
      return;
    }
    navigateOverlayRequest(
      SceneProcedures.overdraftAgreementScene({
        sceneMode: overdraftAgreementSceneMode,
        sweepAgreement: activeSweepAgreement,
        preselectedProtectedAccount: accountCombinedKey,
      }),
    );
  };

  return async () => {
    await startGlobalActivity(ACTIVITY_ID);
    try {
      await openAgreement();
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
    await stopGlobalActivity(ACTIVITY_ID);
  };
};
