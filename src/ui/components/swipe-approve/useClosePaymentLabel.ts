import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneType } from '~/ui/navigation5/SceneType';

/** What screen readers call the button that leaves a finished submission, payment or not. */
export const useClosePaymentLabel = () =>
  useLabelProvider<'accessibilityButtonClosePayment'>(SceneType.PAYMENT_V2).labels
    .accessibilityButtonClosePayment;
