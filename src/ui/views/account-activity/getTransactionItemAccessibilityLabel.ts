import type { AmountWithCurrency } from '~/api/types/money';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import { formatTransactionItemAccessibilityLabel } from '~/ui/components/accessibility/spokenLabels';
import { AccountTransactionType } from './AccountTransactionType';
import { isIncoming } from './isIncoming';

export type SpokenItemLabels = Readonly<
  Record<
    | 'accessibilityLabelTransactionItemIncoming'
    | 'accessibilityLabelTransactionItemOutgoing'
    | 'accessibilityLabelTransactionItemTinkIncoming'
    | 'accessibilityLabelTransactionItemTinkOutgoing',
    string
  >
>;

type Row = {
  text: string;
  money: AmountWithCurrency | undefined;
  shortDate: string;
  transactionType?: AccountTransactionType;
  /** Those of the account screen. */
  labels: SpokenItemLabels;
  i18n: I18n;
};

export const getTransactionItemAccessibilityLabel = ({
  transactionType,
  labels,
  i18n,
  money,
  ...row
}: Row): string => {
  const bank = transactionType === AccountTransactionType.TINK ? 'Tink' : '';
  const direction = isIncoming(money) ? 'Incoming' : 'Outgoing';
  return formatTransactionItemAccessibilityLabel({
    ...row,
    amount: formatMoney(i18n, money),
    label: labels[`accessibilityLabelTransactionItem${bank}${direction}`],
  });
};
