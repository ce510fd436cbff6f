import type { Signable } from '~/api/types/signing';
import { signAndConfirm } from '~/ui/scenes/signing/shared/signAndConfirm';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';

const SNOOZE_TIME = 600;

/** Has an order signed, or its change. Once signed, only the bank's own refusal makes it a failure. */
export const useSignOrder = ({ snoozeTime = SNOOZE_TIME } = {}) => {
  const sign = useSignable();
  return (signable: Signable) => signAndConfirm(sign, signable, { snoozeTime });
};
