import type { OutboxPaymentStatus } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

/** What lists say of a payment with this status. */
export const useStatusLabel = (status: OutboxPaymentStatus) => {
  const {
    labels: { paymentStatusTypes },
  } = useLabelProvider<{ paymentStatusTypes?: readonly LabelMapping[] }>(SceneType.OUTBOX_PAYMENT);
  return getLabelMapping(paymentStatusTypes, status);
};
