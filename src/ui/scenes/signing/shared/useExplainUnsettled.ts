import { useSelector } from 'react-redux';
import { isRefusal } from '~/api/errors/isRefusal';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorModal } from '~/core/errors/useErrorModal';
import type { AttemptOutcome } from './attemptOutcome';
import { useDescribeRefusal } from './useDescribeRefusal';
import { useOnPaymentSuccess } from './useOnPaymentSuccess';
import { useRefusalReason } from './useRefusalReason';
import { useSigningErrorHandler } from './useSigningErrorHandler';

export type PlaceToLook = { readonly title: string; readonly open: () => void };

type Unsettled = {
  readonly error: unknown;
  readonly outcome: Exclude<AttemptOutcome, 'undone'>;
  /** Whether it lies there until it is signed. */
  readonly isInOutbox: boolean;
  /** An e-invoice waits there among its like until it is paid. */
  readonly isEInvoice?: boolean;
  readonly placeToLook?: PlaceToLook;
};

/** Says that what was sent isn't done yet, or may be, so that nobody sends it again unawares. */
export const useExplainUnsettled = () => {
  const showErrorModal = useErrorModal();
  const explainWaitingPayment = useSigningErrorHandler();
  const refreshAccounts = useOnPaymentSuccess();
  const getReason = useRefusalReason();
  const describeRefusal = useDescribeRefusal();
  const labels = getFallbackErrorLabels(useSelector(localeSelector.locale));

  return ({ error, outcome, isInOutbox, isEInvoice, placeToLook }: Unsettled) => {
    // The bank may stay silent for a while: a balance from before would say that nothing was paid.
    refreshAccounts();
    const reason = getReason(error);
    const isWaiting = outcome === 'waiting';
    if (isWaiting && isInOutbox) {
      // The bank may refuse it only when the customer wants to sign it.
      const message = isRefusal(error) ? describeRefusal(error) : reason.message;
      explainWaitingPayment(error, { ...reason, message }, isEInvoice);
      return;
    }
    const message = isWaiting ? labels.unsignedOrderMessage : labels.unansweredOrderMessage;
    showErrorModal({
      error,
      // The lists that are read anew may fail as well.
      mustBeRead: true,
      title: isWaiting ? labels.unsignedOrderTitle : labels.unansweredOrderTitle,
      message: [message, reason.message].filter(Boolean).join('\n\n'),
      accept: [placeToLook?.title ?? '', () => placeToLook?.open()],
    });
  };
};
