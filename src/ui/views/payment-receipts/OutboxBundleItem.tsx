import {
  isHalfSigned,
  isOutboxBundleReciptItemForeignItem,
  isOutboxBundleReciptItemGiroPayment,
  isOutboxBundleReciptItemMoneyTransfer,
} from '~/api/guards/signingReceiptGuards';
import { type OutboxBundleReceiptItem, OutboxPaymentStatus } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ReceiptItem } from './ReceiptItem';
import { getOutBoxBundleReceiptItemReceiver } from './receiptTexts';
import { useStatusLabel } from './useStatusLabel';

const getPaymentTypeLabel = (item: OutboxBundleReceiptItem, labels: Record<string, string>) => {
  if (isOutboxBundleReciptItemMoneyTransfer(item)) {
    return labels.paymentTypeLabelAccount;
  }
  if (isOutboxBundleReciptItemForeignItem(item)) {
    return labels.paymentTypeLabelForeing;
  }
  return isOutboxBundleReciptItemGiroPayment(item) ? labels.paymentTypeLabelGiro : '';
};

type Props = { item: OutboxBundleReceiptItem; withBorder?: boolean; isRefused?: boolean };

export const OutboxBundleItem = ({ item, withBorder = true, isRefused = false }: Props) => {
  const { labels, generalLabels } = useLabelProvider(SceneType.OUTBOX_PAYMENT);
  const halfSignedLabel = useStatusLabel(OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING);
  const intl = useIntl();
  return (
    <ReceiptItem
      leftText={getOutBoxBundleReceiptItemReceiver(item, intl)}
      leftSubText={isHalfSigned(item) ? halfSignedLabel : getPaymentTypeLabel(item, labels)}
      rightText={formatMoney(intl, item.nativeAmount)}
      rightSubText={intl.formatShortDate(item.paymentDate)}
      // The bank may refuse a payment without saying why.
      errorMessage={item.reason || (isRefused ? generalLabels.receiptRejectedLabel : undefined)}
      withBorder={withBorder}
    />
  );
};
