import { useDeleteFuturePayment } from '~/api/queries/futurePayments/useDeleteFuturePayment';
import { useDeletePaymentAgreement } from '~/api/queries/paymentAgreements/useDeletePaymentAgreement';
import { PaymentAgreementPermission, PaymentAgreementType } from '~/api/types/enums';
import { FuturePaymentPermissions } from '~/api/types/futurePayments';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { getPaymentAgreementPermissions } from '../internal/paymentAgreementItems';
import { useEnding } from '../internal/useEnding';

export const PaymentAgreementContextMenuAction = {
  VIEW: 0,
  DELETE: 1,
  REJECT_NEXT_PAYMENT: 2,
  EDIT: 3,
} as const;

type Label =
  | 'sceneTitle'
  | `contextMenu${'View' | 'Edit' | 'Reject' | 'Delete'}ButtonLabel`
  | `deleteAlert${'Title' | 'Message' | 'CancelButtonLabel' | 'DeleteButtonLabel'}`
  | `rejectAlert${'Title' | 'Message' | 'CancelButtonLabel' | 'RejectButtonLabel'}`;
type Labels = Readonly<Record<Label, string>>;

const { VIEW, DELETE, REJECT_NEXT_PAYMENT, EDIT } = PaymentAgreementContextMenuAction;

const typesWithoutDeletion: readonly PaymentAgreementType[] = [
  PaymentAgreementType.REPEATING_PENSION,
  PaymentAgreementType.REPEATING_LOAN,
];

export const buildContextMenuActions = (agreement: PaymentAgreement, labels: Labels) => {
  const permissions = getPaymentAgreementPermissions(agreement);
  const canReject = agreement.futurePayment?.permissions?.includes(FuturePaymentPermissions.REJECT);
  const canDelete =
    permissions.includes(PaymentAgreementPermission.DELETE) &&
    !typesWithoutDeletion.includes(agreement.type);
  return [
    ...(permissions.includes(PaymentAgreementPermission.VIEW)
      ? [{ id: VIEW, title: labels.contextMenuViewButtonLabel, icon: 'eye' } as const]
      : []),
    ...(permissions.includes(PaymentAgreementPermission.EDIT)
      ? [{ id: EDIT, title: labels.contextMenuEditButtonLabel, icon: 'pen' } as const]
      : []),
    ...(canReject
      ? ([
          { id: REJECT_NEXT_PAYMENT, title: labels.contextMenuRejectButtonLabel, icon: 'stop' },
        ] as const)
      : []),
    ...(canDelete
      ? [{ id: DELETE, title: labels.contextMenuDeleteButtonLabel, icon: 'trash' } as const]
      : []),
  ];
};

const getEditScene = (agreement: PaymentAgreement) => {
  const { paymentAgreementCombinedKey } = agreement;
  switch (agreement.type) {
    case PaymentAgreementType.BS_AGREEMENT:
      return SceneProcedures.paymentAgreementBsEditScene({ bsAgreement: agreement });
    case PaymentAgreementType.AVTALE_GIRO:
      return SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene({
        paymentAgreementCombinedKey,
      });
    case PaymentAgreementType.AUTO_GIRO:
      return SceneProcedures.paymentAgreementAutoGiroCreateEditScene({
        paymentAgreementCombinedKey,
      });
    default:
      return undefined;
  }
};

/** Asks what to do with an agreement, and does it. */
export const usePaymentAgreementContextMenu = () => {
  const { labels } = useLabelProvider<Label>(SceneType.PAYMENT_AGREEMENT_LIST);
  const { navigateOverlayRequest } = useAppNavigation();
  const { mutateAsync: deleteAgreement } = useDeletePaymentAgreement();
  const { mutateAsync: deleteFuturePayment } = useDeleteFuturePayment();
  const { isEnding, end } = useEnding();
  const { isEnding: isRejecting, end: reject } = useEnding({ staysUnsigned: true });

  const rejectNextPayment = async (futurePaymentCombinedKey: string) => {
    const isSure = await askToConfirm({
      id: 'PAYMENT_AGREEMENT_REJECT_ALERT',
      title: labels.rejectAlertTitle,
      message: labels.rejectAlertMessage,
      cancel: labels.rejectAlertCancelButtonLabel,
      accept: labels.rejectAlertRejectButtonLabel,
    });
    if (isSure) {
      await reject(() => deleteFuturePayment({ futurePaymentCombinedKey }));
    }
  };

  const endAgreement = async (agreement: PaymentAgreement) => {
    const isSure = await askToConfirm({
      id: 'PAYMENT_AGREEMENT_DELETE_ALERT',
      title: labels.deleteAlertTitle,
      message: labels.deleteAlertMessage,
      cancel: labels.deleteAlertCancelButtonLabel,
      accept: labels.deleteAlertDeleteButtonLabel,
    });
    if (isSure) {
      await end(() => deleteAgreement(agreement));
    }
  };

  const openContextMenu = async (agreement: PaymentAgreement) => {
    const { payload } = await Dialog.showActionSheet({
      id: 'PAYMENT_AGREEMENT_CONTEXT_MENU_ID',
      title: labels.sceneTitle,
      actions: buildContextMenuActions(agreement, labels),
    });
    const { type, paymentAgreementCombinedKey, futurePaymentCombinedKey } = agreement;
    const editScene = getEditScene(agreement);
    if (payload?.actionId === VIEW) {
      navigateOverlayRequest(
        SceneProcedures.paymentAgreementDetailsScene({
          paymentAgreementType: type,
          paymentAgreementCombinedKey,
        }),
      );
    } else if (payload?.actionId === EDIT && editScene) {
      navigateOverlayRequest(editScene);
    } else if (payload?.actionId === REJECT_NEXT_PAYMENT) {
      await rejectNextPayment(
        assertExists(
          futurePaymentCombinedKey || undefined,
          'Expected futurePaymentCombinedKey to be present on Payment Agreement item.',
        ),
      );
    } else if (payload?.actionId === DELETE) {
      await endAgreement(agreement);
    }
  };
  return { isEnding: isEnding || isRejecting, openContextMenu };
};
