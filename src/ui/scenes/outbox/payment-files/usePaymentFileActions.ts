import { queryClient } from '~/api/provider/queryClient';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { listPaymentsFilesOperationsQueryCategory } from '~/api/queries/paymentsFiles/useListPaymentsFilesOperations';
import { FilePaymentPermission, type PaymentsFileOperation } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { screenReader } from '~/platform/screenReader/screenReader';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useConfirmDeletion } from '../internal/useConfirmDeletion';
import { useKeepApprovable } from '../internal/useKeepApprovable';
import { useDeleteFile } from './useDeleteFile';

const PaymentFileContextMenuAction = { APPROVE: 0, DELETE: 1, VIEW: 2 } as const;

type LabelKey =
  | 'outboxPaymentContextMenuTitle'
  | 'approvePermissionButtonTitle'
  | 'viewDetailsPermissionButtonTitle'
  | 'deletePermissionButtonTitle'
  | 'eInvoiceStatusDeletedLabel';

type Files = readonly PaymentsFileOperation[];

/** What can be done with one file, or with several. */
export const usePaymentFileActions = (onApprovalSuccess: () => void) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const confirmDeletion = useConfirmDeletion();
  const keepApprovable = useKeepApprovable();
  const deleteFile = useDeleteFile();

  const viewFile = (file: PaymentsFileOperation) =>
    navigateOverlayRequest(
      SceneProcedures.paymentFileDetailsScene({
        agreementCombinedKey: file.agreement,
        paymentsFileProcessIdentifier: file.processIdentifier,
        currencyTotals: file.currencyTotals ?? [],
        title: file.fileName ?? '',
      }),
    );

  /** A given selection follows what is approved. */
  const approveFiles = async (files: Files, select?: (files: Files) => void) => {
    const paymentFiles = await keepApprovable(files, ({ permissions }) =>
      Boolean(permissions?.includes(FilePaymentPermission.APPROVE)),
    );
    if (paymentFiles.length > 0) {
      select?.(paymentFiles);
      navigateOverlayRequest(
        SceneProcedures.paymentFilesApproveScene({ paymentFiles, onApprovalSuccess }),
      );
    }
  };

  const deleteFiles = async (files: Files) => {
    if (!(await confirmDeletion())) {
      return;
    }
    const outcomes = await Promise.allSettled(files.map((file) => deleteFile(file)));
    for (const category of [
      listPaymentsFilesOperationsQueryCategory,
      notificationsCountQueryCategory,
    ]) {
      void queryClient.invalidateQueries({ queryKey: [category] });
    }
    const failure = outcomes.find(({ status }) => status === 'rejected');
    if (failure?.status === 'rejected') {
      dispatchError(failure.reason, NO_ACTION_ERROR_CONFIG);
    } else {
      screenReader.announce(labels.eInvoiceStatusDeletedLabel);
    }
  };

  const openMenu = async (file: PaymentsFileOperation) => {
    const { APPROVE, DELETE, VIEW } = PaymentFileContextMenuAction;
    const isForbidden = (permission: FilePaymentPermission) =>
      !file.permissions?.includes(permission);
    const { payload } = await Dialog.showActionSheet({
      title: labels.outboxPaymentContextMenuTitle,
      actions: [
        {
          id: APPROVE,
          title: labels.approvePermissionButtonTitle,
          icon: 'checkmark',
          disabled: isForbidden(FilePaymentPermission.APPROVE),
        },
        {
          id: VIEW,
          title: labels.viewDetailsPermissionButtonTitle,
          icon: 'documentSearch',
          disabled: isForbidden(FilePaymentPermission.VIEW),
        },
        {
          id: DELETE,
          title: labels.deletePermissionButtonTitle,
          icon: 'trash',
          disabled: isForbidden(FilePaymentPermission.DELETE),
        },
      ],
    });
    switch (payload?.actionId) {
      case APPROVE:
        return approveFiles([file]);
      case DELETE:
        return deleteFiles([file]);
      case VIEW:
        return viewFile(file);
      default:
        return undefined;
    }
  };

  return { viewFile, approveFiles, deleteFiles, openMenu };
};
