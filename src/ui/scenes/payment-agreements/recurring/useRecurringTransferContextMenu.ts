import { useDeletePaymentAgreement } from '~/api/queries/paymentAgreements/useDeletePaymentAgreement';
import { PaymentAgreementPermission, PaymentAgreementType } from '~/api/types/enums';
import type {
  PaymentAgreementRecurringTransfer,
  PaymentAgreementRepeatingPension,
} from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { getPaymentAgreementPermissions } from '../internal/paymentAgreementItems';
import { useEnding } from '../internal/useEnding';

const Action = { DELETE: 0, VIEW: 1, EDIT: 2 } as const;

type Label =
  'sceneTitle' | 'contextMenuSeeDetailsTitle' | 'contextMenuEditTitle' | 'contextMenuDeleteTitle';

export type RecurringAgreement =
  PaymentAgreementRecurringTransfer | PaymentAgreementRepeatingPension;

type Handlers = {
  onShowDetails: (agreement: RecurringAgreement) => void;
  onEditTransfer: (agreement: PaymentAgreementRecurringTransfer) => void;
};

/** Asks what to do with a recurring transfer, and does it. Pensions can only be looked at. */
export const useRecurringTransferContextMenu = ({ onShowDetails, onEditTransfer }: Handlers) => {
  const { labels } = useLabelProvider<Label>(SceneType.PAYMENT_RECURRING_TRANSFER);
  const hasEditing = useSitecoreFeatureFlag(SitecoreFeatureFlagName.EDIT_RECURRING_TRANSFER);
  const { mutateAsync: deleteAgreement } = useDeletePaymentAgreement();
  const { isEnding, end } = useEnding();

  const getActions = (agreement: RecurringAgreement) => {
    const permissions = getPaymentAgreementPermissions(agreement);
    const isTransfer = agreement.type === PaymentAgreementType.RECURRING_TRANSFER;
    const { VIEW, EDIT, DELETE } = PaymentAgreementPermission;
    return [
      ...(permissions.includes(VIEW)
        ? [{ id: Action.VIEW, title: labels.contextMenuSeeDetailsTitle, icon: 'eye' } as const]
        : []),
      ...(isTransfer && hasEditing && permissions.includes(EDIT)
        ? [{ id: Action.EDIT, title: labels.contextMenuEditTitle, icon: 'pen' } as const]
        : []),
      ...(isTransfer && permissions.includes(DELETE)
        ? [{ id: Action.DELETE, title: labels.contextMenuDeleteTitle, icon: 'trash' } as const]
        : []),
    ];
  };

  const openContextMenu = async (agreement: RecurringAgreement) => {
    const isTransfer = agreement.type === PaymentAgreementType.RECURRING_TRANSFER;
    const { payload } = await Dialog.showActionSheet({
      id: isTransfer ? 'RECURRING_TRANSFER_CONTEXT_MENU_ID' : 'REPEATING_PENSION_CONTEXT_MENU_ID',
      title: labels.sceneTitle,
      actions: getActions(agreement),
    });
    if (payload?.actionId === Action.VIEW) {
      onShowDetails(agreement);
    } else if (payload?.actionId === Action.EDIT && isTransfer) {
      onEditTransfer(agreement);
    } else if (payload?.actionId === Action.DELETE) {
      await end(() => deleteAgreement(agreement));
    }
  };
  return { isEnding, openContextMenu };
};
