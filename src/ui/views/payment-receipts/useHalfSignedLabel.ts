import { OutboxPaymentStatus } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

/** What lists say of a payment that somebody else still has to sign. */
export const useHalfSignedLabel = () => {
  const {
    labels: { paymentStatusTypes },
  } = useLabelProvider<{ paymentStatusTypes?: readonly LabelMapping[] }>(SceneType.OUTBOX_PAYMENT);
  return getLabelMapping(paymentStatusTypes, OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING);
};
