import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { useErrorModal } from '~/core/errors/useErrorModal';
import { navigationRef } from '~/core/navigation/navigationRef';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { RefusalReason } from './useRefusalReason';

type Labels = Record<
  `incompletePayment${'Title' | 'Body' | `Dialog${'Dismiss' | 'Accept'}Button`}`,
  string
>;

type OutboxParams = { readonly payload?: { readonly shouldFilterByEInvoice?: boolean } };

const outboxes: readonly (string | undefined)[] = [
  SceneType.OUTBOX_PAYMENT_INSTANT_ACTION,
  SceneType.OUTBOX_PAYMENT,
];

const isOutboxShown = (isEInvoice: boolean) => {
  const { name, params }: { name?: string; params?: OutboxParams } =
    navigationRef.getCurrentRoute() ?? {};
  return outboxes.includes(name) && Boolean(params?.payload?.shouldFilterByEInvoice) === isEInvoice;
};

/** A payment that was taken but not signed waits in the outbox: the customer can go there. */
export const useSigningErrorHandler = () => {
  const { getState } = useStore<RootState>();
  const { navigateRequest } = useAppNavigation();
  const showErrorModal = useErrorModal();

  return (error: unknown, reason: RefusalReason, isEInvoice = false) => {
    // Read only now: screens that save settings are also there at banks without payments.
    const labels = dataContextSelector.sceneRenderingByType<Labels>(
      getState(),
      SceneType.PAYMENT_V2,
    ).contextModel;
    showErrorModal({
      error,
      mustBeRead: true,
      title: reason.title ?? labels.incompletePaymentTitle,
      message: [labels.incompletePaymentBody, reason.message].filter(Boolean).join('\n\n'),
      dismiss: [labels.incompletePaymentDialogDismissButton, () => undefined],
      accept: [
        labels.incompletePaymentDialogAcceptButton,
        () => {
          // The payment may have been opened there.
          if (!isOutboxShown(isEInvoice)) {
            const payload = isEInvoice ? { shouldFilterByEInvoice: true } : {};
            navigateRequest(MutedSceneProcedures.outboxPaymentInstantActionScene(payload));
          }
        },
      ],
    });
  };
};
