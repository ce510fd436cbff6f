import {
  isOutboxBundleReciptItemForeignItem,
  isOutboxBundleReciptItemGiroPayment,
  isOutboxBundleReciptItemMoneyTransfer,
} from '~/api/guards/signingReceiptGuards';
import type { OutboxBundleReceiptItem } from '~/api/types/signing';
import type { I18n } from '~/content/formatting/i18n';

export const getOutBoxBundleReceiptItemReceiver = (
  item: OutboxBundleReceiptItem,
  { formatAccountAndClearingNumber }: Pick<I18n, 'formatAccountAndClearingNumber'>,
) => {
  if (isOutboxBundleReciptItemMoneyTransfer(item)) {
    const { creditAccount } = item.moneyTransfer;
    return (
      creditAccount &&
      formatAccountAndClearingNumber(creditAccount.accountNumber, creditAccount.clearingNumber)
    );
  }
  if (isOutboxBundleReciptItemGiroPayment(item)) {
    return item.giroPayment.giroData?.giroNumber;
  }
  return isOutboxBundleReciptItemForeignItem(item)
    ? item.foreignTransfer.recipient?.accountNumber
    : undefined;
};
