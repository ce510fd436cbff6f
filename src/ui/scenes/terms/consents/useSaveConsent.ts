import { useState } from 'react';
import { isAssentLetterTerm } from '~/api/guards/recordGuards';
import {
  useAcceptAssentLetter,
  useDeclineAssentLetter,
} from '~/api/queries/terms/useAssentLetters';
import { useDeclineConsent, useGiveConsent } from '~/api/queries/terms/useGiveConsent';
import type { Signable } from '~/api/types/signing';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { ConsentScenePayload } from '../shared/ConsentScenePayload';

type Options = Pick<ConsentScenePayload, 'term' | 'showReceiptOnAccept' | 'onSigningSuccess'>;

/** Only a consent to a term is signed; letters, and whatever is declined, count at once. */
export const useSaveConsent = ({ term, showReceiptOnAccept, onSigningSuccess }: Options) => {
  const { mutateAsync: giveConsent } = useGiveConsent();
  const { mutateAsync: declineConsent } = useDeclineConsent();
  const { mutateAsync: acceptAssentLetter } = useAcceptAssentLetter();
  const { mutateAsync: declineAssentLetter } = useDeclineAssentLetter();
  const [showReceipt, setShowReceipt] = useState(false);

  const send = async (isAccepted: boolean): Promise<Signable | undefined> => {
    if (isAssentLetterTerm(term)) {
      await (isAccepted ? acceptAssentLetter : declineAssentLetter)({ key: term.key });
    } else if (isAccepted) {
      return giveConsent({ termCombinedKeys: [term.termCombinedKey] });
    } else {
      await declineConsent({ termCombinedKey: term.termCombinedKey });
    }
    return undefined;
  };

  const { save, isSaving } = useSaving<boolean>({
    kind: 'setting',
    send,
    onSaved: ({ form: isAccepted, close }) => {
      if (isAccepted && !isAssentLetterTerm(term)) {
        void onSigningSuccess?.();
      }
      if (isAccepted && showReceiptOnAccept) {
        setShowReceipt(true);
      } else {
        close();
      }
    },
  });
  return { save, isSaving, showReceipt };
};
