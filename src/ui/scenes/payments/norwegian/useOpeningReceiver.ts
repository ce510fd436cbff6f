import { useEffect, useEffectEvent, useState } from 'react';
import { useAccountNumberCheck } from '~/ui/scenes/payments/internal/useAccountNumberCheck';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';

export const requiresAccountNumberValidation = (payload: PaymentPayload | undefined) =>
  payload?.type === PaymentTransferType.EXTERNAL_NO ||
  payload?.type === PaymentTransferType.EFAKTURA_NO;

/** Asks the bank how the receiver wants to be paid with whom the payment was opened. */
export const useOpeningReceiver = (payload: PaymentPayload | undefined) => {
  const { check, getResult } = useAccountNumberCheck();
  const giroNumber = requiresAccountNumberValidation(payload)
    ? (payload?.values?.giroNumberNO as string | undefined)
    : undefined;
  const [isLoading, setIsLoading] = useState(Boolean(giroNumber));

  const lookUp = useEffectEvent(async () => {
    if (giroNumber) {
      setIsLoading(true);
      await check(giroNumber);
      setIsLoading(false);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each number is looked up once
  useEffect(() => void lookUp(), [giroNumber]);

  return { isLoading, result: getResult(giroNumber) };
};
