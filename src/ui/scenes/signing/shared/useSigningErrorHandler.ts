import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';

type Labels = Record<
  `incompletePayment${'Title' | 'Body' | `Dialog${'Dismiss' | 'Accept'}Button`}`,
  string
>;

/** A payment that was taken but not signed waits in the outbox: the customer can go there. */
export const useSigningErrorHandler = () => {
  const { getState } = useStore<RootState>();
  const { navigateRequest } = useAppNavigation();
  const showErrorModal = useErrorModal();

  return (error: unknown, detail?: string) => {
    // Read only now: screens that save settings are also there at banks without payments.
    const labels = dataContextSelector.sceneRenderingByType<Labels>(
      getState(),
      SceneType.PAYMENT_V2,
    ).contextModel;
    showErrorModal({
      error,
      mustBeRead: true,
      title: labels.incompletePaymentTitle,
      message: [labels.incompletePaymentBody, detail].filter(Boolean).join('\n\n'),
      dismiss: [labels.incompletePaymentDialogDismissButton, () => undefined],
      accept: [
        labels.incompletePaymentDialogAcceptButton,
        // With everything that waits there: the payment of an e-invoice is no e-invoice itself.
        () => navigateRequest(MutedSceneProcedures.outboxPaymentInstantActionScene({})),
      ],
    });
  };
};
