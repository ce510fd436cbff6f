import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { containsValidateForeignTransferResponse } from '~/api/guards/apiErrorGuards';
import { createLogger } from '~/base/createLogger';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { RejectedSigningOperationError } from './signingErrors';

const logger = createLogger('usePaymentErrorHandler');

type PaymentForm = {
  navigateToPanel: (panelKey: PaymentSharedPanels) => void;
  setApproveState: (state: SwipeApproveState) => void;
};

type RefusedSubmit = {
  acceptDuplicate: () => void;
  /** For what the bank has refused after the signature. */
  explain: () => void;
};

/** For the payment forms: says why the bank has refused, and brings the form back to the right panel. */
export const usePaymentErrorHandler = ({ navigateToPanel, setApproveState }: PaymentForm) => {
  const { navigateRequest } = useAppNavigation();
  const showErrorModal = useErrorModal();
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

  return (error: unknown, { acceptDuplicate, explain }: RefusedSubmit) => {
    logger.warn('Payment refused', error);
    if (error instanceof RejectedSigningOperationError) {
      explain();
      navigateToApprove();
    } else if (error instanceof VyxApiError) {
      handleApiError(error, acceptDuplicate);
    } else {
      showErrorModal({ error, accept: [navigateToApprove] });
    }
  };
};
