import { StyleSheet } from 'react-native';
import type { PaymentsFileOperation } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { useSwipeApproveSceneHeader } from '~/ui/scenes/cards/shared/useSwipeApproveSceneHeader';
import { BulkApprovalView } from '../shared/BulkApprovalView';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { toInstantReceipt } from '../shared/toInstantReceipt';
import { useBulkApproval } from '../shared/useBulkApproval';
import { usePaymentItemDisplayModelFactory } from '../shared/usePaymentItemDisplayModelFactory';

export type PaymentFilesApprovePayload = {
  readonly paymentFiles: readonly PaymentsFileOperation[];
};

const PaymentFilesApprove = ({ route }: SceneProps<PaymentFilesApprovePayload>) => {
  const { paymentFiles } = route.params.payload;
  const { labels } = useLabelProvider<
    'sceneTitle' | 'sceneTitlePaymentApproved' | 'swipeApproveText'
  >(SceneType.OUTBOX_PAYMENT_APPROVE_SCENE);
  const { createPaymentFileDisplayModel } = usePaymentItemDisplayModelFactory();
  const { approvalState, receipt, approve } = useBulkApproval({
    send: async () =>
      paymentFiles.map(({ agreement, uri, permissions, status }) => ({
        agreement,
        uri,
        permissions,
        status,
      })),
    createReceipt: () => toInstantReceipt(paymentFiles.map(createPaymentFileDisplayModel)),
  });
  useSwipeApproveSceneHeader(approvalState, {
    idle: labels.sceneTitle,
    success: labels.sceneTitlePaymentApproved,
  });
  return (
    <SceneBackground navHeaderTop>
      <BulkApprovalView
        swipeApproveText={labels.swipeApproveText}
        approvalState={approvalState}
        receipt={receipt}
        onApprove={() => approve()}
      >
        <List
          data={paymentFiles}
          keyExtractor={({ operationId }) => operationId}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <OutboxPaymentListItem isSummary model={createPaymentFileDisplayModel(item)} />
          )}
        />
      </BulkApprovalView>
    </SceneBackground>
  );
};

/** Files of payments that the customer is about to approve, and what came of them. */
export const PaymentFilesApproveScene = sceneConnect(PaymentFilesApprove, {
  sceneType: SceneType.PAYMENT_FILES_APPROVE,
});

const styles = StyleSheet.create({ list: { paddingTop: 20, paddingBottom: 150 } });
