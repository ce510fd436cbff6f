import { useState } from 'react';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

/** The amount that stays while the customer changes between kinds of payments. */
export const useSharedAmount = (payload: PaymentPayload | undefined) =>
  useState(() => Number(payload?.values?.amount ?? 0) || 0);
