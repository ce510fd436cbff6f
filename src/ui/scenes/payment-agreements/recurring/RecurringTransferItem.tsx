import { PaymentAgreementPermission, PaymentAgreementType } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatCompleteAccount } from '~/content/formatting/formatCompleteAccount';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { getPaymentAgreementPermissions } from '../internal/paymentAgreementItems';
import { PaymentAgreementListItem } from '../shared/PaymentAgreementListItem';
import type { RecurringAgreement } from './useRecurringTransferContextMenu';

type Props = {
  agreement: RecurringAgreement;
  onShowDetails: (agreement: RecurringAgreement) => void;
  onContextMenuPress: (agreement: RecurringAgreement) => void;
};

/** A transfer, or a payment to a pension, that the customer has ordered once and for all. */
export const RecurringTransferItem = ({ agreement, onShowDetails, onContextMenuPress }: Props) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'repeatingPensionPrefix'>(
    SceneType.PAYMENT_RECURRING_TRANSFER,
  );
  const formats = useIntl();
  const permissions = getPaymentAgreementPermissions(agreement);
  const isTransfer = agreement.type === PaymentAgreementType.RECURRING_TRANSFER;
  const part = isTransfer ? agreement.recurringTransfer : agreement.repeatingPension;
  const { debitor, creditor, amount, nextPaymentDate } = part;
  const title = isTransfer
    ? // Own texts are optional, and account names stay with the bank: the number tells whom it pays.
      agreement.recurringTransfer.ownText ||
      agreement.recurringTransfer.creditor?.accountName ||
      formatCompleteAccount(formats, creditor)
    : [labels.repeatingPensionPrefix, creditor?.clearingNumber, creditor?.accountNumber]
        .filter(Boolean)
        .join(' ');
  const canView = permissions.includes(PaymentAgreementPermission.VIEW);
  return (
    <PaymentAgreementListItem
      icon="coinsCircleArrow"
      title={title}
      subtitle={debitor?.accountName}
      value={formatMoney(formats, amount)}
      note={nextPaymentDate && formats.formatLongDate(nextPaymentDate)}
      disabled={!canView}
      contextMenuLabel={[labels.sceneTitle, title].filter(Boolean).join(', ')}
      onContextMenuPress={permissions.length > 0 ? () => onContextMenuPress(agreement) : undefined}
      onPress={canView ? () => onShowDetails(agreement) : undefined}
    />
  );
};
