import type { PaymentItem } from '~/api/types/paymentItems';
import type { PaymentsFileOperation } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSegment } from '~/core/accountHolders/useSegment';
import type { StatusLabels } from '~/ui/scenes/payment-agreements/shared/paymentAgreementStatusLabels';
import {
  describeFile,
  describePaymentItem,
  type PaymentItemDisplayModel,
  type PaymentItemLabels,
} from '../shared/describePaymentItem';

export const usePaymentItemDisplayModelFactory = () => {
  const { labels } = useLabelProvider<PaymentItemLabels>(SceneType.OUTBOX_PAYMENT);
  const { labels: agreementLabels } = useLabelProvider<StatusLabels>(
    SceneType.PAYMENT_AGREEMENT_LIST,
  );
  const i18n = useIntl();
  const segment = useSegment();
  return {
    createPaymentItemDisplayModel: (item: PaymentItem) =>
      describePaymentItem(item, { i18n, labels, agreementLabels, segment }),
    createPaymentFileDisplayModel: (file: PaymentsFileOperation): PaymentItemDisplayModel => {
      const model = describeFile(file, { i18n, labels });
      // Sums in several currencies make no total.
      return { ...model, amount: model.amount ?? '---', icon: 'payment' };
    },
  };
};
