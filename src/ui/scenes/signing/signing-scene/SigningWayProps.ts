import type { SignableBundle } from '~/api/types/signing';

/** What each way of signing is shown with; it reports its outcome and leaves the rest to the scene. */
export type SigningWayProps = {
  bundle: SignableBundle;
  /** From now on the customer may have signed, also if they leave. */
  onBegin: () => void;
  onSuccess: () => void;
  onError: (error: unknown) => void;
};
