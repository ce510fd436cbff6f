import type { Signable } from '~/api/types/signing';
import { type SavingOptions, useSaving } from '~/ui/scenes/signing/shared/useSaving';

type Request = () => Promise<Signable>;
type Options = Pick<SavingOptions<Request>, 'onSaved' | 'sendingErrorConfig' | 'staysUnsigned'>;

/** Ends what a list shows, once the customer has signed that. Then the list stays, if nothing else is said. */
export const useEnding = (options: Options = {}) => {
  const { isSaving, save } = useSaving<Request>({
    kind: 'setting',
    send: (request) => request(),
    onSaved: () => undefined,
    ...options,
  });
  return { isEnding: isSaving, end: save };
};
