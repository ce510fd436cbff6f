import { StyleSheet } from 'react-native';
import { useApi } from '~/api/provider/useApi';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkApprovalView } from '../shared/BulkApprovalView';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { getPaymentItemKey } from '../shared/paymentItemKinds';
import { toInstantReceipt } from '../shared/toInstantReceipt';
import { useBulkApproval } from '../shared/useBulkApproval';
import { usePaymentItemDisplayModelFactory } from '../shared/usePaymentItemDisplayModelFactory';
import { approveAtBank } from './approveAtBank';

export type OutboxPaymentApprovePayload = { readonly payments: readonly PaymentItem[] };

const OutboxPaymentApprove = ({ route }: SceneProps<OutboxPaymentApprovePayload>) => {
  const { payments } = route.params.payload;
  const { labels } = useLabelProvider<
    'sceneTitle' | 'sceneTitlePaymentApproved' | 'swipeApproveText'
  >();
  const api = useApi();
  const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
  const { approvalState, receipt, approve } = useBulkApproval({
    send: () => approveAtBank(api, payments),
    createReceipt: () =>
      toInstantReceipt(
        payments.map(createPaymentItemDisplayModel).map(({ title, subtitle, ...model }) => ({
          ...model,
          // The title of a transfer is the account that it leaves.
          title: subtitle ?? title,
        })),
      ),
  });
  const isApproved = !!receipt && receipt.succeeded.length > 0;
  return (
    <HubSpokeContainer
      backgroundColor={colorScheme.mutedColors.mute1.bg.color}
      headerTitle={isApproved ? labels.sceneTitlePaymentApproved : labels.sceneTitle}
    >
      <BulkApprovalView
        swipeApproveText={labels.swipeApproveText}
        approvalState={approvalState}
        receipt={receipt}
        onApprove={() => approve()}
      >
        <List
          data={payments}
          keyExtractor={getPaymentItemKey}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <OutboxPaymentListItem isSummary model={createPaymentItemDisplayModel(item)} />
          )}
        />
      </BulkApprovalView>
    </HubSpokeContainer>
  );
};

/** Payments that the customer is about to approve, and what came of them. */
export const OutboxPaymentApproveScene = sceneConnect(OutboxPaymentApprove, {
  sceneType: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
});

const styles = StyleSheet.create({ list: { paddingTop: 20, paddingBottom: 150 } });
