import { useDeleteAvoidOverdraftAgreement } from '~/api/queries/accounts/useDeleteAvoidOverdraftAgreement';
import type { SweepAgreement } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { OverdraftAgreementSceneMode } from './getAvoidOverdraftAgreementOptions';

export const OverdraftAgreementContextMenuAction = { DELETE: 0, EDIT: 1 } as const;

type LabelKey = 'contextMenuHeader' | 'contextMenuItemEdit' | 'contextMenuItemDelete';

/** Asks what to do with an agreement, and does it. */
export const useOverdraftAgreementContextMenu = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OVERDRAFT_AGREEMENT_LIST);
  const { navigateOverlayRequest } = useAppNavigation();
  const { mutateAsync: deleteAgreement } = useDeleteAvoidOverdraftAgreement();

  const { isSaving: isEnding, save: endAgreement } = useSaving<SweepAgreement>({
    kind: 'setting',
    errorConfig: NAVIGATE_TO_POST_COMPANY_SELECTOR,
    send: ({ sweepAgreement }) => deleteAgreement({ reverseSweepCombinedKey: sweepAgreement }),
    onSaved: () => {},
  });

  const onContextMenuPressHandler = async (sweepAgreement: SweepAgreement) => {
    const { payload } = await Dialog.showActionSheet({
      id: 'PAYMENT_AGREEMENT_CONTEXT_MENU_ID',
      title: labels.contextMenuHeader,
      actions: [
        {
          id: OverdraftAgreementContextMenuAction.EDIT,
          title: labels.contextMenuItemEdit,
          icon: 'pen',
        },
        {
          id: OverdraftAgreementContextMenuAction.DELETE,
          title: labels.contextMenuItemDelete,
          icon: 'trash',
        },
      ],
    });
    if (payload?.actionId === OverdraftAgreementContextMenuAction.EDIT) {
      navigateOverlayRequest(
        SceneProcedures.overdraftAgreementScene({
          sceneMode: OverdraftAgreementSceneMode.EDIT,
          sweepAgreement,
        }),
      );
    } else if (payload?.actionId === OverdraftAgreementContextMenuAction.DELETE) {
      await endAgreement(sweepAgreement);
    }
  };
  return { isEnding, onContextMenuPressHandler };
};
