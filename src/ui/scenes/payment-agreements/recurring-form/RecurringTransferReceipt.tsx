import { toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { detailsBuilder } from '~/ui/components/description/detailsBuilder';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { useDescribeAccount } from '../internal/useDescribeAccount';
import type { RecurringTransferFormValues } from './recurringTransferValues';

type Props = {
  fields: MandatoryFormFields;
  currencyCode: string;
  values: RecurringTransferFormValues;
};

export const RecurringTransferReceipt = ({ fields, currencyCode, values }: Props) => {
  const { labels } = useLabelProvider<{
    recurringTransfer: string;
    frequencyHelpTexts?: readonly LabelMapping[];
  }>();
  const { formatAccountAndClearingNumber, formatCurrency, formatLongDate } = useIntl();
  const describeAccount = useDescribeAccount();
  const getLabel = (id: string) => getMandatoryField(fields, id).label;
  const { recipient, lastPaymentDate, transactionNoteReceiver } = values;
  const details = detailsBuilder()
    .add({ term: getLabel('creditor'), detail: describeAccount(values.sender) })
    .add({
      term: getLabel('debitor'),
      detail: formatAccountAndClearingNumber(
        recipient.accountNumber,
        recipient.accountClearingNumber ?? '',
      ),
    })
    .add({
      term: getLabel('frequency'),
      detail: getLabelMapping(labels.frequencyHelpTexts, values.frequency),
    })
    .add({
      term: getLabel('firstPaymentDate'),
      detail: formatLongDate(toDateTimeString(values.firstPaymentDate)),
    })
    .addIf(lastPaymentDate, (date) => ({
      term: getLabel('lastPaymentDate'),
      detail: formatLongDate(toDateTimeString(date)),
    }))
    .addIf(transactionNoteReceiver, (text) => ({
      term: getLabel('transactionNoteReceiver'),
      detail: text,
    }))
    .add({ term: getLabel('transactionNoteSender'), detail: values.transactionNoteSender ?? '' });
  return (
    <Receipt
      title={labels.recurringTransfer}
      subtitle={formatCurrency(values.amount, currencyCode, { showCurrencyDisplay: true })}
      badgeIcon="coinsCircleArrow"
      details={details.details()}
    />
  );
};
