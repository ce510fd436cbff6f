import { type SharedValue, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { SlidingLayer } from './SlidingLayer';

/** 1 keeps all touches away from the payment. */
export const useScreenBlocker = () => {
  const screenBlockAnimatedValue = useSharedValue(0);
  return {
    screenBlockAnimatedValue,
    onBlockScreenChange: (isBlocked: boolean) => screenBlockAnimatedValue.set(isBlocked ? 1 : 0),
  };
};

type Props = { screenBlockAnimatedValue: SharedValue<number> };

export const PaymentScreenBlocker = ({ screenBlockAnimatedValue }: Props) => {
  const { height } = useSafeAreaFrame();
  const translateY = useDerivedValue(() => height * (1 - screenBlockAnimatedValue.get()));
  return <SlidingLayer translateY={translateY} />;
};
