import { type ComponentRef, useRef } from 'react';
import type { View } from 'react-native';
import { useArrival } from '~/platform/inert/useInert';
import { useSetScreenReaderFocusOnMount } from '~/ui/components/accessibility/screenReaderFocus';
import { useHiddenLayer } from './useHiddenLayer';

/** For a hidden layer that takes the place of all others when it comes up, such as a receipt. */
export const useArrivingLayer = (isHidden: boolean) => {
  const layer = useHiddenLayer(isHidden);
  const arrival = useArrival(isHidden);
  const view = useRef<ComponentRef<typeof View>>(null);
  useSetScreenReaderFocusOnMount(view, !isHidden);
  // Browsers and phones lead there in ways of their own.
  return { ...layer, ref: arrival ?? view };
};
