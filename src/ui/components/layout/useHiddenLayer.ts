import { useInert } from '~/platform/inert/useInert';

/**
 * The props of a view that stays drawn while nobody sees it: nothing in it takes touches then, nor the
 * keyboard's focus, nor is it read out. `touches` is what holds while it is seen.
 */
export const useHiddenLayer = (isHidden: boolean, touches: 'auto' | 'box-none' | 'none' = 'auto') =>
  ({
    ref: useInert(isHidden),
    pointerEvents: isHidden ? 'none' : touches,
    'aria-hidden': isHidden,
  }) as const;
