import { StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { List } from '~/ui/components/scroll/List';
import type { PaymentItemDisplayModel } from '../shared/describePaymentItem';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { BulkApprovalView } from './BulkApprovalView';
import type { useBulkApproval } from './useBulkApproval';

type Props<Item> = {
  items: readonly Item[];
  getKey: (item: Item) => string;
  describe: (item: Item) => PaymentItemDisplayModel;
  approval: ReturnType<typeof useBulkApproval<void>>;
};

/** Payments or files that the customer is about to approve, and what came of them. */
export const ApprovalList = <Item,>({ items, getKey, describe, approval }: Props<Item>) => {
  const { labels } = useLabelProvider<'swipeApproveText'>(SceneType.OUTBOX_PAYMENT_APPROVE_SCENE);
  const { approvalState, receipt, approve } = approval;
  return (
    <BulkApprovalView
      swipeApproveText={labels.swipeApproveText}
      approvalState={approvalState}
      receipt={receipt}
      onApprove={() => approve()}
    >
      <List
        data={items}
        keyExtractor={getKey}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <OutboxPaymentListItem isSummary model={describe(item)} />}
      />
    </BulkApprovalView>
  );
};

const styles = StyleSheet.create({ list: { paddingTop: 20, paddingBottom: 150 } });
