import type { SigningExecutionResult } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ReceiptItemFrame } from './ReceiptItemFrame';
import { ReceiptRow } from './ReceiptRow';

type Props = {
  paymentsFileItem: Pick<
    SigningExecutionResult,
    'status' | 'fileName' | 'noOfPayments' | 'currencyTotals' | 'errorMessage'
  >;
};

export const PaymentsFileReceiptItem = ({ paymentsFileItem }: Props) => {
  const { status, fileName, noOfPayments, currencyTotals, errorMessage } = paymentsFileItem;
  const { labels } = useLabelProvider(SceneType.OUTBOX_PAYMENT_APPROVE_SCENE);
  const {
    labels: { paymentStatusTypes },
  } = useLabelProvider<{ paymentStatusTypes?: readonly LabelMapping[] }>(SceneType.OUTBOX_PAYMENT);
  const intl = useIntl();
  return (
    <ReceiptItemFrame withBorder errorMessage={errorMessage}>
      <ReceiptRow
        name={labels.receiptStatusText}
        value={status && getLabelMapping(paymentStatusTypes, status)}
        fontWeight="black"
      />
      <ReceiptRow name={labels.paymentsFileReceiptFilenameText} value={fileName} />
      <ReceiptRow
        name={labels.paymentsFileReceiptNoOfPaymentsText}
        value={noOfPayments?.toString()}
      />
      <ReceiptRow
        name={labels.paymentsFileReceiptTotalAmountText}
        value={formatMoney(intl, currencyTotals?.[0])}
      />
    </ReceiptItemFrame>
  );
};
