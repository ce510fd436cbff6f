import { useRemoveTokenPaymentCard } from '~/api/queries/cards/paymentCardMutations';
import type { PaymentCard, PaymentCardToken } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';

type Label = `unenrollCardAlert${'Title' | 'Text' | 'CancelButtonLabel' | 'ConfirmButtonLabel'}`;

/** Takes a card out of one wallet, after asking. */
export const useTokenRemoval = () => {
  const { labels } = useLabelProvider<Label>(SceneType.PAYMENT_CARD_DETAILS);
  const { mutate: removeToken, isPending, error } = useRemoveTokenPaymentCard();
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);

  const askAndRemove = async (card: PaymentCard, { tokenId }: PaymentCardToken) => {
    const isSure = await askToConfirm({
      title: labels.unenrollCardAlertTitle,
      message: labels.unenrollCardAlertText,
      cancel: labels.unenrollCardAlertCancelButtonLabel,
      accept: labels.unenrollCardAlertConfirmButtonLabel,
    });
    if (isSure) {
      removeToken({ tokenId, agreement: card.agreementCombinedKey });
    }
  };
  return { askAndRemove, isRemoving: isPending };
};
