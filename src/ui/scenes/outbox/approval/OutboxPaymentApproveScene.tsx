import { StyleSheet } from 'react-native';
import { isOutboxAccountItem, isOutboxPaymentItem } from '~/api/guards/paymentItemGuards';
import { useApi } from '~/api/provider/useApi';
import type { PaymentItem } from '~/api/types/paymentItems';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSegment } from '~/core/accountHolders/useSegment';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkApprovalView } from '../shared/BulkApprovalView';
import {
  describePaymentItem,
  formatAccount,
  formatAmount,
  type PaymentItemLabels,
} from '../shared/describePaymentItem';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { getPaymentItemKey } from '../shared/paymentItemKinds';
import { useBulkApproval } from '../shared/useBulkApproval';
import { approveAtBank } from './approveAtBank';

export type OutboxPaymentApprovePayload = { readonly payments: readonly PaymentItem[] };

/** Transfers between the customer's own accounts are made at once. */
const useTransferReceipt = () => {
  const i18n = useIntl();
  const { labels } = useLabelProvider<PaymentItemLabels>(SceneType.OUTBOX_PAYMENT);
  return (payments: readonly PaymentItem[]): SigningBundleReceipt => ({
    succeeded: payments.filter(isOutboxPaymentItem).map(({ outboxItem }) => ({
      type: 'internalTransferOutbox',
      leftText: isOutboxAccountItem(outboxItem)
        ? formatAccount(i18n, outboxItem.accountToAccount.creditAccount)
        : (outboxItem.giroPayment?.creditorName ?? ''),
      leftSubText: labels.paymentTypeLabelAccount,
      rightText: formatAmount(i18n, outboxItem.originalAmount) ?? '',
      rightSubText: i18n.formatShortDate(outboxItem.dueDate),
    })),
    rejected: [],
  });
};

const ApproveSummary = ({ payments }: OutboxPaymentApprovePayload) => {
  const { labels } = useLabelProvider<PaymentItemLabels>(SceneType.OUTBOX_PAYMENT);
  const i18n = useIntl();
  const segment = useSegment();
  return (
    <List
      data={payments}
      keyExtractor={getPaymentItemKey}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <OutboxPaymentListItem
          isSummary
          model={describePaymentItem(item, { i18n, labels, segment })}
        />
      )}
    />
  );
};

const OutboxPaymentApprove = ({ route }: SceneProps<OutboxPaymentApprovePayload>) => {
  const { payments } = route.params.payload;
  const { labels } = useLabelProvider<
    'sceneTitle' | 'sceneTitlePaymentApproved' | 'swipeApproveText'
  >();
  const api = useApi();
  const createTransferReceipt = useTransferReceipt();
  const { approvalState, receipt, approve } = useBulkApproval({
    send: () => approveAtBank(api, payments),
    createReceipt: () => createTransferReceipt(payments),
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
        <ApproveSummary payments={payments} />
      </BulkApprovalView>
    </HubSpokeContainer>
  );
};

/** Payments that the customer is about to approve, and what came of them. */
export const OutboxPaymentApproveScene = sceneConnect(OutboxPaymentApprove, {
  sceneType: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
});

const styles = StyleSheet.create({ list: { paddingTop: 20, paddingBottom: 150 } });
