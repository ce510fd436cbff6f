import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { DialogId } from '~/ui/components/dialog/DialogOptions';
import {
  AccountContextMenuAction,
  type AccountMenuLabels,
  getAccountMenuActions,
} from './accountMenuActions';
import { useAvoidOverdraft } from './useAvoidOverdraft';

export type AccountMenuOptions = {
  accountCombinedKey: string;
  accountName: string;
  isLoanAccount: boolean;
  avoidOverdraftAvailable: boolean;
  onOpenTransactionBulkSelector: () => void;
};

/** Asks what to do with the account, and does it. */
export const useAccountContextMenu = ({
  accountCombinedKey,
  accountName,
  isLoanAccount,
  avoidOverdraftAvailable,
  onOpenTransactionBulkSelector,
}: AccountMenuOptions) => {
  const { labels, generalLabels } = useLabelProvider<AccountMenuLabels>(SceneType.ACCOUNT);
  const { labels: serviceLabels } = useLabelProvider<'avoidOverdraft'>(SceneType.SERVICES);
  const isLoanCalculatorAvailable = useSitecoreFeatureFlag(
    SitecoreFeatureFlagName.CALCULATE_LOAN_PLAN,
  );
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  const avoidOverdraft = useAvoidOverdraft(accountCombinedKey);

  const run = (action: DialogId | undefined) => {
    switch (action) {
      case AccountContextMenuAction.SEE_DETAILS:
        return navigateOverlayRequest(SceneProcedures.accountDetailsScene({ accountCombinedKey }));
      case AccountContextMenuAction.EDIT_ACCOUNT_NAME:
        return navigateRequest(
          MutedSceneProcedures.accountDetailsNameEditScene({ accountCombinedKey, accountName }),
        );
      case AccountContextMenuAction.CHOOSE_TRANSACTIONS:
        return onOpenTransactionBulkSelector();
      case AccountContextMenuAction.AVOID_OVERDRAFT:
        return avoidOverdraft();
      case AccountContextMenuAction.SEE_LOAN_DETAILS:
        return navigateOverlayRequest(
          SceneProcedures.accountLoanDetailsScene({ accountName, accountCombinedKey }),
        );
      case AccountContextMenuAction.SEE_LOAN_PAYMENT_PLAN:
        return navigateOverlayRequest(
          SceneProcedures.accountLoanPaymentPlanScene({ accountCombinedKey }),
        );
      case AccountContextMenuAction.CALCULATE_LOAN_PLAN:
        return navigateOverlayRequest(
          SceneProcedures.calculateLoanPlanScene({ accountCombinedKey }),
        );
      default:
        return undefined;
    }
  };

  return async () => {
    const { payload } = await Dialog.showActionSheet({
      title: generalLabels.contextMenuHeader,
      actions: getAccountMenuActions({
        labels,
        avoidOverdraftLabel: serviceLabels.avoidOverdraft,
        avoidOverdraftAvailable,
        isLoanAccount,
        isLoanCalculatorAvailable,
      }),
    });
    await run(payload?.actionId);
  };
};
