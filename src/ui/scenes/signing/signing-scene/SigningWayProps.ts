import type { SignableBundle } from '~/api/types/signing';

/** What each way of signing is shown with; it reports its outcome and leaves the rest to the scene. */
export type SigningWayProps = {
  bundle: SignableBundle;
  onSuccess: () => void;
  onError: (error: unknown) => void;
};
