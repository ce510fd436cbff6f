import { ScrollView } from 'react-native';
import { usePaymentDetails } from '~/api/queries/outbox/usePaymentDetails';
import { useReadAnew } from '~/api/queries/readAnew';
import { PaymentItemSource } from '~/api/types/enums';
import type { PaymentItem, PaymentItemDetails } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSegment } from '~/core/accountHolders/useSegment';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { getPaymentItemKey } from '../shared/paymentItemKinds';
import { createDetailRows, type DetailLabelKey } from './createDetailRows';

export type OutboxPaymentItemDetailsPayload = { readonly paymentItem: PaymentItem };

type Props = { item: PaymentItem; details: PaymentItemDetails };

const PaymentItemReceipt = ({ item, details }: Props) => {
  const { labels } = useLabelProvider<DetailLabelKey>();
  const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
  const i18n = useIntl();
  const segment = useSegment();
  const isRequest = item.itemSource === PaymentItemSource.REQUEST_FOR_TRANSFER;
  const { paymentTypeLabel, icon, amount } = isRequest
    ? { amount: formatMoney(i18n, item.requestForTransferItem.amount) }
    : createPaymentItemDisplayModel(item);
  return (
    <Receipt
      title={paymentTypeLabel}
      subtitle={isRequest ? undefined : amount}
      badgeIcon={icon}
      details={createDetailRows({ item, details, amount, i18n, segment, labels })}
    />
  );
};

const OutboxPaymentItemDetails = ({ route }: SceneProps<OutboxPaymentItemDetailsPayload>) => {
  const { paymentItem } = route.params.payload;
  // Somebody else may have changed whom it pays, and it is approved as it is now.
  const { data, isLoading, error } = usePaymentDetails(
    { paymentItemCombinedKey: getPaymentItemKey(paymentItem) },
    useReadAnew(),
  );
  return (
    <HubSpokeContainer>
      <LoadView loading={isLoading}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <ScrollView>
            <ReceiptContainer>
              <PaymentItemReceipt item={paymentItem} details={data} />
            </ReceiptContainer>
          </ScrollView>
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** All about one payment that waits, or was refused. */
export const OutboxPaymentItemDetailsScene = sceneConnect(OutboxPaymentItemDetails, {
  sceneType: SceneType.OUTBOX_PAYMENT_ITEM_DETAILS,
});
