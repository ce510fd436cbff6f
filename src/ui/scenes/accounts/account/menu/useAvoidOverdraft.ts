import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { useApis } from '~/api/provider/VyxApiProvider';
import { getListAvoidOverdraftAgreementsQueryOptions } from '~/api/queries/accounts/useListAvoidOverdraftAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileAvoidOverdraftAccountIsAlreadyUsedForCoverageLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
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
