import type { PaymentsFileOperation } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useSwipeApproveSceneHeader } from '~/ui/scenes/cards/shared/useSwipeApproveSceneHeader';
import { ApprovalList } from '../internal/ApprovalList';
import { toInstantReceipt } from '../internal/toInstantReceipt';
import { useBulkApproval } from '../internal/useBulkApproval';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { getFileKey } from './getFileKey';

export type PaymentFilesApprovePayload = {
  readonly paymentFiles: readonly PaymentsFileOperation[];
  readonly onApprovalSuccess?: () => void;
};

const PaymentFilesApprove = ({ route }: SceneProps<PaymentFilesApprovePayload>) => {
  const { paymentFiles, onApprovalSuccess } = route.params.payload;
  const { labels } = useLabelProvider<'sceneTitle' | 'sceneTitlePaymentApproved'>(
    SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  );
  const { createPaymentFileDisplayModel } = usePaymentItemDisplayModelFactory();
  const approval = useBulkApproval({
    send: async () =>
      paymentFiles.map(({ agreement, uri, permissions, status }) => ({
        agreement,
        uri,
        permissions,
        status,
      })),
    createReceipt: (status) =>
      toInstantReceipt(paymentFiles.map(createPaymentFileDisplayModel), status),
    onApproved: onApprovalSuccess,
    errorConfig: NO_ACTION_ERROR_CONFIG,
  });
  useSwipeApproveSceneHeader(approval.approvalState, {
    idle: labels.sceneTitle,
    success: approval.isApproved ? labels.sceneTitlePaymentApproved : labels.sceneTitle,
    successDelay: 1000,
  });
  return (
    <SceneBackground navHeaderTop>
      <ApprovalList
        items={paymentFiles}
        getKey={getFileKey}
        describe={createPaymentFileDisplayModel}
        approval={approval}
      />
    </SceneBackground>
  );
};

/** Files of payments that the customer is about to approve, and what came of them. */
export const PaymentFilesApproveScene = sceneConnect(PaymentFilesApprove, {
  sceneType: SceneType.PAYMENT_FILES_APPROVE,
});
