import {
  isOutboxBundleReciptItemForeignItem,
  isOutboxBundleReciptItemGiroPayment,
  isOutboxBundleReciptItemMoneyTransfer,
} from '~/api/guards/signingReceiptGuards';
import type { OutboxBundleReceiptItem } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ReceiptItem } from './ReceiptItem';
import { getOutBoxBundleReceiptItemReceiver } from './receiptTexts';

const getPaymentTypeLabel = (item: OutboxBundleReceiptItem, labels: Record<string, string>) => {
  if (isOutboxBundleReciptItemMoneyTransfer(item)) {
    return labels.paymentTypeLabelAccount;
  }
  if (isOutboxBundleReciptItemForeignItem(item)) {
    return labels.paymentTypeLabelForeing;
  }
  return isOutboxBundleReciptItemGiroPayment(item) ? labels.paymentTypeLabelGiro : '';
};

type Props = { item: OutboxBundleReceiptItem; withBorder?: boolean };

export const OutboxBundleItem = ({ item, withBorder = true }: Props) => {
  const { labels } = useLabelProvider(SceneType.OUTBOX_PAYMENT);
  const intl = useIntl();
  const { amount, currencyCode } = item.nativeAmount;
  return (
    <ReceiptItem
      leftText={getOutBoxBundleReceiptItemReceiver(item, intl)}
      leftSubText={getPaymentTypeLabel(item, labels)}
      rightText={intl.formatCurrency(amount, currencyCode, { showCurrencyDisplay: true })}
      rightSubText={intl.formatShortDate(item.paymentDate)}
      errorMessage={item.reason}
      withBorder={withBorder}
    />
  );
};
