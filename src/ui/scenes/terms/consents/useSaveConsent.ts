import { useState } from 'react';
import { isAssentLetterTerm } from '~/api/guards/recordGuards';
import {
  useAcceptAssentLetter,
  useDeclineAssentLetter,
} from '~/api/queries/terms/useAssentLetters';
import { useDeclineConsent, useGiveConsent } from '~/api/queries/terms/useGiveConsent';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import type { ConsentScenePayload } from '../shared/ConsentScenePayload';

type Options = Pick<ConsentScenePayload, 'term' | 'showReceiptOnAccept' | 'onSigningSuccess'>;

/** Only a consent to a term is signed; letters, and whatever is declined, count at once. */
export const useSaveConsent = ({ term, showReceiptOnAccept, onSigningSuccess }: Options) => {
  const { navigateGoBack } = useAppNavigation();
  const { mutateAsync: giveConsent } = useGiveConsent();
  const { mutateAsync: declineConsent } = useDeclineConsent();
  const { mutateAsync: acceptAssentLetter } = useAcceptAssentLetter();
  const { mutateAsync: declineAssentLetter } = useDeclineAssentLetter();
  const sign = useSignable();
  const handleError = useRejectedSigningOperationErrorHandler();
  const [isLoading, setIsLoading] = useState(false);
  const [showReceipt, setShowReceipt] = useState(false);

  const accept = async () => {
    if (isAssentLetterTerm(term)) {
      await acceptAssentLetter({ key: term.key });
    } else {
      await sign(await giveConsent({ termCombinedKeys: [term.termCombinedKey] }));
      await onSigningSuccess?.();
    }
  };

  const decline = async () => {
    if (isAssentLetterTerm(term)) {
      await declineAssentLetter({ key: term.key });
    } else {
      await declineConsent({ termCombinedKey: term.termCombinedKey });
    }
  };

  const onSave = async (isAccepted: boolean) => {
    setIsLoading(true);
    try {
      await (isAccepted ? accept() : decline());
      if (isAccepted && showReceiptOnAccept) {
        setShowReceipt(true);
      } else {
        navigateGoBack();
      }
    } catch (error) {
      handleError(error);
    }
    setIsLoading(false);
  };

  return { onSave, isLoading, showReceipt };
};
