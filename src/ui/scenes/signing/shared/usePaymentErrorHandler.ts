import { containsValidateForeignTransferResponse } from '~/api/guards/apiErrorGuards';
import { createLogger } from '~/base/createLogger';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import { getRefusalLabelPrefix } from './getRefusalLabelPrefix';

const logger = createLogger('usePaymentErrorHandler');

type PaymentForm = {
  navigateToPanel: (panelKey: PaymentSharedPanels) => void;
  setApproveState: (state: SwipeApproveState) => void;
};

type RefusedSubmit = {
  acceptDuplicate: () => void;
  /** Which of several payments would be made a second time. */
  duplicates?: readonly string[];
  /** A Swedish slip says neither by its number nor by a message what it is for. */
  lacksReference?: boolean;
};

/** For the payment forms: says why the bank has refused, and brings the form back to the right panel. */
export const usePaymentErrorHandler = ({ navigateToPanel, setApproveState }: PaymentForm) => {
  const { navigateRequest } = useAppNavigation();
  const showErrorModal = useErrorModal();
  const { labels } = useLabelProvider(SceneType.PAYMENT_APPROVE);
  const { labels: foreignLabels } = useLabelProvider<{
    errorMappings?: readonly LabelMapping[];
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
    const faults = error.origin.response?.data.errors?.map(({ code }) =>
      getLabelMapping(foreignLabels.errorMappings, code),
    );
    // Without any, the error's own text says more than an empty one.
    return faults?.join('\n\n') || undefined;
  };

  return (error: unknown, { acceptDuplicate, duplicates = [], lacksReference }: RefusedSubmit) => {
    logger.warn('Payment refused', error);
    const prefix = getRefusalLabelPrefix(error, lacksReference);
    const explain = (accept: () => void, dismiss?: () => void, details: readonly string[] = []) =>
      showErrorModal({
        error,
        title: labels[`${prefix}DialogTitle`],
        message:
          [labels[`${prefix}DialogMessage`], ...details].filter(Boolean).join('\n\n') || undefined,
        accept: [
          labels[`${prefix}AcceptLabel`] ?? labels[`${prefix}DialogAcceptLabel`] ?? '',
          accept,
        ],
        dismiss: dismiss && [
          labels[`${prefix}CancelLabel`] ?? labels[`${prefix}DialogCancelLabel`] ?? '',
          dismiss,
        ],
      });

    switch (prefix) {
      case undefined:
        return showErrorModal({
          error,
          message: describeForeignErrors(error),
          accept: [navigateToApprove],
        });
      case 'duplicateTransfer':
        return explain(acceptDuplicate, navigateToApprove, duplicates);
      case 'exceedsIndividualLimit':
        return explain(() => {
          navigateRequest(MutedSceneProcedures.transferLimitScene());
          navigateToApprove();
        }, navigateToApprove);
      case 'exceedsBankLimit':
        return explain(navigateToMain);
      case 'kidValidationFailedKSPS470E':
        return explain(navigateToApprove, navigateToApprove);
      case 'kidValidationFailedKSPS480E':
        return showErrorModal({
          error,
          title: labels.kidValidationFailedKSPS480EAcceptLabel,
          accept: [labels.kidValidationFailedKSPS480EAcceptLabel ?? '', navigateToApprove],
        });
      default:
        return explain(navigateToApprove);
    }
  };
};
