import { useEffect, useEffectEvent, useRef } from 'react';
import type { Receiver } from '~/api/types/receivers';

const getDetails = ({ name, moneyTransfer }: Receiver) =>
  JSON.stringify([name, moneyTransfer?.creditAccount]);

/**
 * Tells when a list that was read anew has another name or account for this receiver: so also of a
 * correction whose answer got lost. What differed before the list was first read is left alone.
 */
export const useChangedReceiver = (
  receiver: Receiver | undefined,
  onChange: (receiver: Receiver) => void = () => undefined,
) => {
  const known = useRef(receiver);
  const compare = useEffectEvent(() => {
    const before = known.current;
    known.current = receiver;
    if (
      receiver &&
      before &&
      before.id === receiver.id &&
      getDetails(before) !== getDetails(receiver)
    ) {
      onChange(receiver);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever stays the same needs no look
  useEffect(() => compare(), [receiver]);
};
