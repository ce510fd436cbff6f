import { VyxApiError } from '~/api/errors/VyxApiError';
import type { Signable } from '~/api/types/signing';
import { useSignable } from '~/ui/scenes/signing/shared/useSignable';
import { UnconfirmedOrderError } from './UnconfirmedOrderError';

const SNOOZE_TIME = 600;

/** Has an order signed, or its change. Once signed, only the bank's own refusal makes it a failure. */
export const useSignOrder = ({ snoozeTime = SNOOZE_TIME } = {}) => {
  const sign = useSignable();
  return async (signable: Signable) => {
    let isSigned = false;
    const onAfterSigning = () => {
      isSigned = true;
    };
    try {
      await sign(signable, { snoozeTime, onAfterSigning });
    } catch (error) {
      throw isSigned && error instanceof VyxApiError ? new UnconfirmedOrderError(error) : error;
    }
  };
};
