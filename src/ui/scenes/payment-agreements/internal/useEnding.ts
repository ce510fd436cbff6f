import type { Signable } from '~/api/types/signing';
import { type SavingOptions, useSaving } from '~/ui/scenes/signing/shared/useSaving';

type Request = () => Promise<Signable>;

/** Ends what a list shows, once the customer has signed that. The list stays, if nothing else is said. */
export const useEnding = (onEnded: SavingOptions<Request>['onSaved'] = () => undefined) => {
  const { isSaving, save } = useSaving<Request>({
    kind: 'setting',
    send: (request) => request(),
    onSaved: onEnded,
  });
  return { isEnding: isSaving, end: save };
};
