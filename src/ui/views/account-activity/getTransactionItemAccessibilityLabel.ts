import type { DecimalDescription } from '~/api/types/money';
import { formatTransactionItemAccessibilityLabel } from '~/ui/components/accessibility/spokenLabels';
import { AccountTransactionType } from './AccountTransactionType';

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
  amount: DecimalDescription | undefined;
  shortDate: string;
  transactionType?: AccountTransactionType;
  /** Those of the account screen. */
  labels: SpokenItemLabels;
};

export const getTransactionItemAccessibilityLabel = ({
  transactionType,
  labels,
  ...row
}: Row): string => {
  const bank = transactionType === AccountTransactionType.TINK ? 'Tink' : '';
  const direction = (row.amount?.decimalValue ?? 0) > 0 ? 'Incoming' : 'Outgoing';
  return formatTransactionItemAccessibilityLabel({
    ...row,
    label: labels[`accessibilityLabelTransactionItem${bank}${direction}`],
  });
};
