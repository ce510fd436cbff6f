import { useArrival } from '~/platform/inert/useInert';
import { useHiddenLayer } from './useHiddenLayer';

/** For a hidden layer that takes the place of all others when it comes up, such as a receipt. */
export const useArrivingLayer = (isHidden: boolean) => ({
  ...useHiddenLayer(isHidden),
  ref: useArrival(isHidden),
});
