import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { containsValidateForeignTransferResponse } from '~/api/guards/apiErrorGuards';
import { createLogger } from '~/base/createLogger';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { isNavigateBackError } from '~/core/errors/errorConfigs';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useLeaveScene } from '~/core/navigation/useLeaveScene';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { isUnconfirmed } from './signAndConfirm';
import { RejectedSigningOperationError, SigningError } from './signingErrors';
import { useExplainUnconfirmed } from './useExplainUnconfirmed';

const logger = createLogger('usePaymentErrorHandler');

/** A payment that was created but not signed waits in the outbox: the customer can go there. */
const useSigningErrorHandler = () => {
  const { navigateRequest } = useAppNavigation();
  const leavePayment = useLeaveScene();
  const showErrorModal = useErrorModal();
  const lookupErrorLabel = useLookupErrorLabel();
  const { labels } = useLabelProvider(SceneType.PAYMENT_V2);

  return (error: unknown, paymentTransferType?: PaymentTransferType) => {
    const isRejected = error instanceof RejectedSigningOperationError;
    const label = isRejected && error.errorCode ? lookupErrorLabel(error.errorCode) : undefined;
    const detail =
      label?.message ??
      (isRejected || error instanceof SigningError ? error.errorMessage : undefined);
    const isEInvoice =
      paymentTransferType === PaymentTransferType.EFAKTURA_SE ||
      paymentTransferType === PaymentTransferType.EFAKTURA_NO;
    const openOutbox = () => {
      leavePayment();
      navigateRequest(
        MutedSceneProcedures.outboxPaymentInstantActionScene(
          isEInvoice ? { shouldFilterByEInvoice: true } : {},
        ),
      );
    };
    showErrorModal({
      error,
      title: label?.title ?? labels.incompletePaymentTitle,
      message: [labels.incompletePaymentBody, detail].filter(Boolean).join('\n\n'),
      dismiss: [labels.incompletePaymentDialogDismissButton ?? '', leavePayment],
      accept: [labels.incompletePaymentDialogAcceptButton ?? '', openOutbox],
    });
  };
};

type PaymentForm = {
  navigateToPanel: (panelKey: PaymentSharedPanels) => void;
  setApproveState: (state: SwipeApproveState) => void;
};

type FailedSubmit = {
  acceptDuplicate: () => void;
  paymentTransferType?: PaymentTransferType;
};

/** For the payment forms: explains a failed submit and brings the form back to the right panel. */
export const usePaymentErrorHandler = ({ navigateToPanel, setApproveState }: PaymentForm) => {
  const { navigateGoBack, navigateRequest } = useAppNavigation();
  const showErrorModal = useErrorModal();
  const explainUnconfirmed = useExplainUnconfirmed();
  const handleSigningError = useSigningErrorHandler();
  const { labels } = useLabelProvider(SceneType.PAYMENT_APPROVE);
  const { labels: foreignLabels } = useLabelProvider<{
    errorMappings?: readonly { key: string; label: string }[];
  }>(SceneType.FOREIGN_TRANSFER);

  const openPanel = (panel: PaymentSharedPanels) => {
    navigateToPanel(panel);
    setApproveState(SwipeApproveState.SWIPE_IDLE);
  };
  const navigateToApprove = () => openPanel(PaymentSharedPanels.APPROVE);
  const navigateToMain = () => openPanel(PaymentSharedPanels.MAIN);

  const describeForeignErrors = (error: unknown) => {
    if (!containsValidateForeignTransferResponse(error)) {
      return undefined;
    }
    return error.origin.response?.data.errors
      ?.map(
        ({ code }) => foreignLabels.errorMappings?.find(({ key }) => key === code)?.label ?? code,
      )
      .join('\n\n');
  };

  const handleApiError = (error: VyxApiError, acceptDuplicate: () => void) => {
    const explain = (prefix: string, accept: () => void, dismiss?: () => void) =>
      showErrorModal({
        error,
        title: labels[`${prefix}DialogTitle`],
        message: labels[`${prefix}DialogMessage`],
        accept: [
          labels[`${prefix}AcceptLabel`] ?? labels[`${prefix}DialogAcceptLabel`] ?? '',
          accept,
        ],
        dismiss: dismiss && [
          labels[`${prefix}CancelLabel`] ?? labels[`${prefix}DialogCancelLabel`] ?? '',
          dismiss,
        ],
      });

    switch (error.code) {
      case VyxApiErrorCode.DUPLICATE_TRANSFER_KSOP651E:
      case VyxApiErrorCode.DUPLICATE_GIRO_PAYMENT_KSOP665E:
      case VyxApiErrorCode.DUPLICATE_ABROAD_PAYMENT_KSOB155E:
        return explain('duplicateTransfer', acceptDuplicate, navigateToApprove);
      case VyxApiErrorCode.AMOUNT_EXCEEDS_INDIVIDUAL_LIMIT_KSOB113E:
        return explain(
          'exceedsIndividualLimit',
          () => {
            navigateRequest(MutedSceneProcedures.transferLimitScene());
            navigateToApprove();
          },
          navigateToApprove,
        );
      case VyxApiErrorCode.AMOUNT_EXCEEDS_BANK_LIMIT_NATIVE_CURRENCY_KSOB112E:
      case VyxApiErrorCode.AMOUNT_EXCEEDS_BANK_LIMIT_OTHER_CURRENCY_KSOB114E:
        return explain('exceedsBankLimit', navigateToMain);
      case VyxApiErrorCode.KID_MODULUS_VALIDATION_FAILED_KSPS470E:
        return explain('kidValidationFailedKSPS470E', navigateToApprove, navigateToApprove);
      case VyxApiErrorCode.KID_MODULUS_VALIDATION_FAILED_KSPS480E:
        return showErrorModal({
          error,
          title: labels.kidValidationFailedKSPS480EAcceptLabel,
          accept: [labels.kidValidationFailedKSPS480EAcceptLabel ?? '', navigateToApprove],
        });
      case VyxApiErrorCode.GIRO_PAYMENT_SE_MISSING_OCR_OR_MESSAGE:
        return explain('giroPaymentSEFailedMissingOcrOrMessageEB0', navigateToApprove);
      case VyxApiErrorCode.GIRO_PAYMENT_SE_MISSING_OCR:
        return explain('giroPaymentSEFailedMissingOcrKSPR820E', navigateToApprove);
      case VyxApiErrorCode.GIRO_PAYMENT_SE_INCORRECT_OCR:
        return explain('giroPaymentSEFailedIncorrectOcrKSPR822E', navigateToApprove);
      default:
        return showErrorModal({
          error,
          message: describeForeignErrors(error),
          accept: [navigateToApprove],
        });
    }
  };

  return (error: unknown, { acceptDuplicate, paymentTransferType }: FailedSubmit) => {
    logger.warn('Payment failed', error);
    if (isUnconfirmed(error)) {
      explainUnconfirmed(error, navigateGoBack);
    } else if (
      isNavigateBackError(error) ||
      error instanceof SigningError ||
      error instanceof RejectedSigningOperationError
    ) {
      handleSigningError(error, paymentTransferType);
    } else if (error instanceof VyxApiError) {
      handleApiError(error, acceptDuplicate);
    } else {
      showErrorModal({ error, accept: [navigateToApprove] });
    }
  };
};
