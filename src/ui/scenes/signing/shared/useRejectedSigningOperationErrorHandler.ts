import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { OUTBOX_BUNDLE, RejectedSigningOperationError } from './signingErrors';
import { useRefusalReason } from './useRefusalReason';

/** Says why something that was sent or signed has failed. */
export const useRejectedSigningOperationErrorHandler = () => {
  const dispatchError = useDispatchError();
  const getReason = useRefusalReason();
  const { labels } = useLabelProvider<'paymentRejected'>(SceneType.PAYMENT_APPROVE);
  const { genericErrorTitle, genericErrorMessage } = getFallbackErrorLabels(
    useSelector(localeSelector.locale),
  );

  return (error: unknown, config: ErrorConfig) => {
    const { title, message } = getReason(error);
    if (!(error instanceof RejectedSigningOperationError)) {
      dispatchError(error, { ...config, modalMessage: message });
      return;
    }
    const isWholeBundle = error.operation === OUTBOX_BUNDLE;
    dispatchError(error, {
      ...config,
      modalTitle: title ?? (isWholeBundle ? labels.paymentRejected : genericErrorTitle),
      modalMessage: message ?? (isWholeBundle ? undefined : genericErrorMessage),
      omitDetails: true,
    });
  };
};
