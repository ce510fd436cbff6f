import { useLayoutEffect, useRef, useState } from 'react';
import { applyKey, type TypedAmount, toTypedAmount } from './amountText';

type Options = {
  amount: number | string | undefined;
  maximumFractionDigits: number;
  onValueChange: (value: number) => void;
};

/**
 * Keeps what was typed beside the owner's number. The owner takes each reported value at once: one
 * that it doesn't pass back is replaced by the one it passes.
 */
export const useTypedAmount = ({ amount, maximumFractionDigits, onValueChange }: Options) => {
  const [typed, setTyped] = useState<TypedAmount>({ text: '', value: 0 });
  // Two keys may come before the next drawing: each is applied to what the one before it left.
  const latest = useRef(typed);

  const owned = amount || 0;
  if (owned !== typed.value) {
    setTyped(toTypedAmount(owned));
  }
  useLayoutEffect(() => {
    latest.current = typed;
  }, [typed]);

  const keyInput = (key: string) => {
    const next = applyKey(latest.current.text, key, maximumFractionDigits);
    if (next) {
      latest.current = next;
      setTyped(next);
      onValueChange(next.value);
    }
  };
  return { typed, keyInput };
};
