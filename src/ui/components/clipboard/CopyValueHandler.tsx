/*
 * Wraps its children in a pressable that answers a long press with a haptic tick, then hands the
 * value and its optional label to the handler of `useHoldToCopyHandler`, which asks before
 * anything is copied.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { haptics } from '~/platform/haptics/haptics';
import { useHoldToCopyHandler } from './useHoldToCopyHandler';

type CopyValueHandlerProps = {
  copyValue: string;
  copyDescriptionLabel?: string;
  children: ReactNode;
};

/** A long press on its children offers to copy a value. */
export const CopyValueHandler = ({
  copyValue,
  copyDescriptionLabel,
  children,
}: CopyValueHandlerProps) => {
  const { copyHandler } = useHoldToCopyHandler();
  // The touch area reaches 20 beyond the children on each side, and on the web the negative
  // `tabIndex` keeps the wrapper out of the tab order.
  return (
    <Pressable
      hitSlop={20}
      tabIndex={-1}
      onLongPress={() => {
        haptics.trigger('impactMedium');
        copyHandler(copyValue, copyDescriptionLabel);
      }}
    >
      {children}
    </Pressable>
  );
};
