import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { TarnAccount } from '~/api/types/accounts';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { getRefusalLabelPrefix } from '~/ui/scenes/signing/shared/getRefusalLabelPrefix';
import { useDescribeRefusal } from '~/ui/scenes/signing/shared/useDescribeRefusal';
import { usePaymentErrorHandler } from '~/ui/scenes/signing/shared/usePaymentErrorHandler';
import { toInstantReceipt, toReceiptItem } from '../internal/toInstantReceipt';
import { useBulkApproval } from '../internal/useBulkApproval';
import type { EInvoiceItem } from '../shared/paymentItemKinds';
import {
  type EInvoiceOrder,
  type EInvoicePayment,
  isDuplicate,
  isInDoubt,
  useEInvoicePayments,
} from './useEInvoicePayments';

type Form = { debitor: TarnAccount; acceptedDuplicates?: readonly EInvoiceItem[] };

type Options = {
  payments: readonly EInvoicePayment[];
  describe: (payment: EInvoicePayment) => Parameters<typeof toReceiptItem>[0];
  /** Hears which the bank has refused, when it has taken others. */
  onTaken?: (refused: readonly EInvoiceItem[]) => void;
};

const noPanels = { navigateToPanel: () => undefined, setApproveState: () => undefined };

const useDescribeFailure = () => {
  const describeRefusal = useDescribeRefusal();
  const texts = getFallbackErrorLabels(useSelector(localeSelector.locale));
  return (failure: EInvoiceOrder['failures'][number]) =>
    isInDoubt(failure)
      ? texts.unansweredOrderTitle
      : (describeRefusal(failure.error) ?? texts.genericErrorMessage);
};

/** Pays e-invoices with one signature. The receipt also tells of those that the bank hasn't taken. */
export const useEInvoiceApproval = ({ payments, describe, onTaken }: Options) => {
  const payEInvoices = useEInvoicePayments();
  const describeFailure = useDescribeFailure();
  const explainRefusal = usePaymentErrorHandler(noPanels);
  const order = useRef<EInvoiceOrder>({ taken: [], failures: [] });

  const approval = useBulkApproval<Form>({
    kind: 'payment',
    send: async ({ debitor, acceptedDuplicates }) => {
      order.current = await payEInvoices(payments, debitor, acceptedDuplicates);
      const { taken, failures } = order.current;
      const gravest = failures.find(isInDoubt) ?? failures[0];
      if (gravest && taken.length === 0) {
        throw gravest.error;
      }
      const refused = failures.filter((failure) => !isInDoubt(failure));
      onTaken?.(refused.map(({ payment }) => payment.item));
      return taken.flatMap(({ operations }) => operations);
    },
    createReceipt: () =>
      toInstantReceipt(order.current.taken.map(({ payment }) => describe(payment))),
    getRefused: () =>
      order.current.failures.map((failure) => ({
        ...toReceiptItem(describe(failure.payment)),
        errorMessage: describeFailure(failure),
      })),
    onFailed: ({ error, form, explain }) => {
      if (getRefusalLabelPrefix(error) !== 'duplicateTransfer') {
        explain();
        return;
      }
      const duplicates = order.current.failures.filter(isDuplicate).map(({ payment }) => payment);
      explainRefusal(error, {
        duplicates: duplicates.map((payment) => {
          const { title, amount } = describe(payment);
          return [title, amount].filter(Boolean).join(', ');
        }),
        acceptDuplicate: () =>
          approval.approve({ ...form, acceptedDuplicates: duplicates.map(({ item }) => item) }),
      });
    },
  });
  return approval;
};
