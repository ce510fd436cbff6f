import { useBlockPaymentCard as useBlockPaymentCardMutation } from '~/api/queries/cards/paymentCardMutations';
import type { PaymentCardKeyPayload } from '~/api/types/cards';
import { createLogger } from '~/base/createLogger';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useBusyOverlay } from '~/ui/scenes/signing/shared/useBusyOverlay';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

const logger = createLogger('useBlockPaymentCard');

type Label =
  | `blockCardAlert${'Title' | 'Text' | 'CancelButtonLabel' | 'ConfirmButtonLabel'}`
  | `blockCardSuccessAlert${'Title' | 'Text' | 'ConfirmButtonLabel'}`;

/** Asks, blocks the card, has that signed and confirms it. */
export const useBlockPaymentCard = () => {
  const { labels } = useLabelProvider<Label>(SceneType.PAYMENT_CARD_DETAILS);
  const { mutateAsync: blockCard, isPending } = useBlockPaymentCardMutation();
  useBusyOverlay('BlockPaymentCard', isPending);
  const { save } = useSaving<PaymentCardKeyPayload>({
    // Whoever has lost a card must be able to try again at once.
    kind: 'setting',
    sendingErrorConfig: NO_ACTION_ERROR_CONFIG,
    send: async (card) => {
      const signable = await blockCard(card);
      logger.log('Handle block payment card signable', signable);
      return signable;
    },
    onSaved: () =>
      void Dialog.showModal({
        title: labels.blockCardSuccessAlertTitle,
        message: labels.blockCardSuccessAlertText,
        buttons: [
          {
            id: ModalButtonId.ACCEPT,
            title: labels.blockCardSuccessAlertConfirmButtonLabel,
            type: 'action',
          },
        ],
      }),
  });

  return async ({ cardCombinedKey }: PaymentCardKeyPayload) => {
    const isSure = await askToConfirm({
      icon: 'cardBlock',
      iconColor: colorScheme.spotColors.red.color,
      title: labels.blockCardAlertTitle,
      message: labels.blockCardAlertText,
      cancel: labels.blockCardAlertCancelButtonLabel,
      accept: labels.blockCardAlertConfirmButtonLabel,
    });
    if (isSure) {
      await save({ cardCombinedKey });
    }
  };
};
