import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import {
  isNavigateBackError,
  NAVIGATE_BACK_ERROR_CONFIG,
  NO_ACTION_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { OUTBOX_BUNDLE, RejectedSigningOperationError } from './signingErrors';
import { useRefusalReason } from './useRefusalReason';

/** Says why something that was sent or signed has failed, and goes back, unless the screen must stay. */
export const useRejectedSigningOperationErrorHandler = (shouldGoBack = () => true) => {
  const { navigateGoBack } = useAppNavigation();
  const isOpen = useIsSceneOpen();
  const dispatchError = useDispatchError();
  const showErrorModal = useErrorModal();
  const getReason = useRefusalReason();
  const { labels } = useLabelProvider<'paymentRejected'>(SceneType.PAYMENT_APPROVE);
  const { genericErrorTitle, genericErrorMessage } = getFallbackErrorLabels(
    useSelector(localeSelector.locale),
  );

  const canGoBack = () => isOpen() && shouldGoBack();
  const goBack = () => {
    if (canGoBack()) {
      navigateGoBack();
    }
  };

  return (error: unknown) => {
    const { title, message } = getReason(error);
    if (error instanceof RejectedSigningOperationError) {
      const isWholeBundle = error.operation === OUTBOX_BUNDLE;
      showErrorModal({
        error,
        title: title ?? (isWholeBundle ? labels.paymentRejected : genericErrorTitle),
        message: message ?? (isWholeBundle ? undefined : genericErrorMessage),
        accept: [goBack],
      });
    } else if (isNavigateBackError(error)) {
      goBack();
    } else {
      dispatchError(error, {
        ...(canGoBack() ? NAVIGATE_BACK_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG),
        modalMessage: message,
      });
    }
  };
};
