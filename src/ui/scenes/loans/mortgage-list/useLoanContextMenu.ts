import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { MortgageDetailsPayload } from '../mortgage-details/MortgageDetailsPayload';

const SHOW_DETAILS_ACTION = 'SHOW_DETAILS_ACTION';

/** Asks what to do with a loan, and does it. */
export const useLoanContextMenu = () => {
  const { generalLabels } = useLabelProvider();
  const { navigateRequest } = useAppNavigation();

  const onContextMenuPress = async (loan: MortgageDetailsPayload) => {
    const { payload } = await Dialog.showActionSheet({
      title: generalLabels.contextMenuHeader,
      actions: [
        {
          id: SHOW_DETAILS_ACTION,
          icon: 'documentSearch',
          title: generalLabels.dialogDetailButton,
        },
      ],
    });
    if (payload?.actionId === SHOW_DETAILS_ACTION) {
      navigateRequest(MutedSceneProcedures.mortgageDetailsScene(loan));
    }
  };
  return { onContextMenuPress };
};
