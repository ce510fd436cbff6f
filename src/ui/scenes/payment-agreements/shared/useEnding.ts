import type { Signable } from '~/api/types/signing';
import { isUnconfirmed, signAndConfirm } from '~/ui/scenes/signing/shared/signAndConfirm';
import { useExplainUnconfirmed } from '~/ui/scenes/signing/shared/useExplainUnconfirmed';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';

/** Ends what a list shows, once the customer has signed that. The list stays, whatever comes of it. */
export const useEnding = (onEnded: () => void = () => undefined) => {
  const sign = useSignable();
  const explainFailure = useRejectedSigningOperationErrorHandler(() => false);
  const explainUnconfirmed = useExplainUnconfirmed();
  const { isSaving, save } = useSaving<() => Promise<Signable>, unknown>({
    send: (request) => request(),
    sign: (signable) => signAndConfirm(sign, signable),
    onSaved: onEnded,
    onFailed: (error) =>
      isUnconfirmed(error) ? explainUnconfirmed(error, () => undefined) : explainFailure(error),
  });
  return { isEnding: isSaving, end: save };
};
