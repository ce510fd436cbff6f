import type { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import type { AnsweredForeignValidation } from '../ForeignValidation';

export type ForeignRowProps = {
  payloadType?: PaymentPayloadType;
  validation: AnsweredForeignValidation;
  /** Looks again for the faults of the last step, after something was changed. */
  panelValidationCheck: () => void;
};
