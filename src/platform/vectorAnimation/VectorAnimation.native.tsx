import LottieView, { type AnimationObject } from 'lottie-react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { VectorAnimationProps } from './types';

const AnimatedLottieView = Animated.createAnimatedComponent(LottieView);

type Props = Omit<VectorAnimationProps, 'source'> & { source: AnimationObject };

const StandingAnimation = ({ source, progress = 0, style }: Props) => {
  const animatedProps = useAnimatedProps(() => {
    const value = typeof progress === 'number' ? progress : progress.get();
    return { progress: Math.min(1, Math.max(0, value)) };
  });
  return (
    <AnimatedLottieView source={source} loop={false} animatedProps={animatedProps} style={style} />
  );
};

export const VectorAnimation = ({ source, progress, style }: VectorAnimationProps) => {
  if (!source) {
    return null;
  }
  const document = source as AnimationObject;
  return progress === undefined ? (
    <LottieView source={document} autoPlay loop style={style} />
  ) : (
    <StandingAnimation source={document} progress={progress} style={style} />
  );
};

/** Phones have the player from the start. */
export const prepareVectorAnimations = () => {};
