import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

/** What screen readers call the button that leaves a finished submission, payment or not. */
export const useClosePaymentLabel = () =>
  useLabelProvider<'accessibilityButtonClosePayment'>(SceneType.PAYMENT_V2).labels
    .accessibilityButtonClosePayment;
