import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { useOutboxItems } from '../internal/useOutboxItems';
import { OutboxPaymentContainer } from '../outbox/OutboxPaymentContainer';

export type OutboxPaymentInstantActionPayload = { readonly shouldFilterByEInvoice?: boolean };

const OutboxPaymentInstantAction = ({ route }: SceneProps<OutboxPaymentInstantActionPayload>) => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.OUTBOX_PAYMENT);
  const outbox = useOutboxItems(route.params.payload?.shouldFilterByEInvoice ?? false);
  return (
    <HubSpokeContainer headerTitle={labels.sceneTitle}>
      <OutboxPaymentContainer outbox={outbox} />
    </HubSpokeContainer>
  );
};

/** Where a payment waits that was made out and not signed: to look at, approve, change or delete. */
export const OutboxPaymentInstantActionScene = sceneConnect(OutboxPaymentInstantAction, {
  sceneType: SceneType.OUTBOX_PAYMENT_INSTANT_ACTION,
});
