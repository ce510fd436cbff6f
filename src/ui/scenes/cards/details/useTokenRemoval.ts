import { useRemoveTokenPaymentCard } from '~/api/queries/cards/paymentCardMutations';
import type { PaymentCard, PaymentCardToken } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { askToConfirm } from '~/ui/components/dialog/askToConfirm';

type Label = `unenrollCardAlert${'Title' | 'Text' | 'CancelButtonLabel' | 'ConfirmButtonLabel'}`;

/** Takes a card out of one wallet, after asking. */
export const useTokenRemoval = () => {
  const { labels } = useLabelProvider<Label>(SceneType.PAYMENT_CARD_DETAILS);
  const { mutateAsync: removeToken, isPending } = useRemoveTokenPaymentCard();
  const dispatchError = useDispatchError();

  const askAndRemove = async (card: PaymentCard, { tokenId }: PaymentCardToken) => {
    const isSure = await askToConfirm({
      title: labels.unenrollCardAlertTitle,
      message: labels.unenrollCardAlertText,
      cancel: labels.unenrollCardAlertCancelButtonLabel,
      accept: labels.unenrollCardAlertConfirmButtonLabel,
    });
    if (isSure) {
      // Whoever has closed the card would believe that a lost phone can no longer pay with it.
      removeToken({ tokenId, agreement: card.agreementCombinedKey }).catch((error) =>
        dispatchError(error, NO_ACTION_ERROR_CONFIG),
      );
    }
  };
  return { askAndRemove, isRemoving: isPending };
};
