import { useSelector } from 'react-redux';
import { localeSelector } from '~/content/locale/localeReducer';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import type { AttemptOutcome } from './attemptOutcome';
import { RejectedSigningOperationError, SigningError } from './signingErrors';
import { useOnPaymentSuccess } from './useOnPaymentSuccess';
import { useSigningErrorHandler } from './useSigningErrorHandler';

export type PlaceToLook = { readonly title: string; readonly open: () => void };

type Unsettled = {
  readonly error: unknown;
  readonly outcome: Exclude<AttemptOutcome, 'refused'>;
  /** Whether it lies there until it is signed. */
  readonly isInOutbox: boolean;
  readonly placeToLook?: PlaceToLook;
};

/** Says that what was sent isn't done yet, or may be, so that nobody sends it again unawares. */
export const useExplainUnsettled = () => {
  const showErrorModal = useErrorModal();
  const explainWaitingPayment = useSigningErrorHandler();
  const refreshAccounts = useOnPaymentSuccess();
  const lookupErrorLabel = useLookupErrorLabel();
  const labels = getFallbackErrorLabels(useSelector(localeSelector.locale));

  /** In the bank's words, if it gives a reason. */
  const getDetail = (error: unknown) => {
    if (error instanceof RejectedSigningOperationError) {
      const label = error.errorCode ? lookupErrorLabel(error.errorCode) : undefined;
      return label?.message ?? error.errorMessage;
    }
    return error instanceof SigningError ? error.errorMessage : undefined;
  };

  return ({ error, outcome, isInOutbox, placeToLook }: Unsettled) => {
    // The bank may stay silent for a while: a balance from before would say that nothing was paid.
    refreshAccounts();
    const detail = getDetail(error);
    const isWaiting = outcome === 'waiting';
    if (isWaiting && isInOutbox) {
      explainWaitingPayment(error, detail);
      return;
    }
    const message = isWaiting ? labels.unsignedOrderMessage : labels.unansweredOrderMessage;
    showErrorModal({
      error,
      // The lists that are read anew may fail as well.
      mustBeRead: true,
      title: isWaiting ? labels.unsignedOrderTitle : labels.unansweredOrderTitle,
      message: [message, detail].filter(Boolean).join('\n\n'),
      accept: [placeToLook?.title ?? '', () => placeToLook?.open()],
    });
  };
};
