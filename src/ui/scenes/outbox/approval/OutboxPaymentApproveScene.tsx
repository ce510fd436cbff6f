import { useApi } from '~/api/provider/useApi';
import type { PaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ApprovalList } from '../internal/ApprovalList';
import { toInstantReceipt } from '../internal/toInstantReceipt';
import { useBulkApproval } from '../internal/useBulkApproval';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { getPaymentItemKey } from '../shared/paymentItemKinds';
import { approveAtBank } from './approveAtBank';

export type OutboxPaymentApprovePayload = {
  readonly payments: readonly PaymentItem[];
  /** The bank has answered, or the customer has left the signing. */
  readonly onSettled?: () => void;
};

const OutboxPaymentApprove = ({ route }: SceneProps<OutboxPaymentApprovePayload>) => {
  const { payments, onSettled } = route.params.payload;
  const { labels } = useLabelProvider<'sceneTitle' | 'sceneTitlePaymentApproved'>();
  const api = useApi();
  const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
  const approval = useBulkApproval({
    send: () => approveAtBank(api, payments),
    createReceipt: (status) =>
      toInstantReceipt(payments.map(createPaymentItemDisplayModel), status),
  });
  const approve = async () => {
    await approval.approve();
    onSettled?.();
  };
  return (
    <HubSpokeContainer
      backgroundColor={colorScheme.mutedColors.mute1.bg.color}
      headerTitle={approval.isApproved ? labels.sceneTitlePaymentApproved : labels.sceneTitle}
    >
      <ApprovalList
        items={payments}
        getKey={getPaymentItemKey}
        describe={(item) => ({ ...createPaymentItemDisplayModel(item), highlightStatus: false })}
        approval={{ ...approval, approve }}
      />
    </HubSpokeContainer>
  );
};

/** Payments that the customer is about to approve, and what came of them. */
export const OutboxPaymentApproveScene = sceneConnect(OutboxPaymentApprove, {
  sceneType: SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
});
