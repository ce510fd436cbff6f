import type { Signable } from '~/api/types/signing';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

/** Ends what a list shows, once the customer has signed that. The list stays, whatever comes of it. */
export const useEnding = (onEnded: () => void = () => undefined) => {
  const { isSaving, save } = useSaving<() => Promise<Signable>>({
    kind: 'setting',
    send: (request) => request(),
    onSaved: onEnded,
  });
  return { isEnding: isSaving, end: save };
};
