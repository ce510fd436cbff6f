import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';
import { nativeDriver, runAnimation } from '~/ui/components/animation/runAnimation';

export type PinContainerHandle = {
  /** Both end when the caption has come or gone; the delay is in milliseconds. */
  animateIn: (delay?: number) => Promise<void>;
  animateOut: (delay?: number) => Promise<void>;
};

type Props = {
  renderText: () => ReactNode;
  renderPinInput: () => ReactNode;
  ref?: Ref<PinContainerHandle>;
};

const createHandle = (opacity: Animated.Value, scale: Animated.Value): PinContainerHandle => ({
  animateIn: (delay = 0) => {
    const spring = { toValue: 1, mass: 4, delay, ...nativeDriver };
    return runAnimation(
      Animated.parallel([
        Animated.spring(opacity, { ...spring, damping: 200, stiffness: 600 }),
        Animated.spring(scale, { ...spring, damping: 300, stiffness: 500 }),
      ]),
    );
  },
  animateOut: (delay = 0) => {
    const timing = { duration: 200, delay, ...nativeDriver };
    return runAnimation(
      Animated.parallel([
        Animated.timing(opacity, { ...timing, toValue: 0 }),
        Animated.timing(scale, { ...timing, toValue: 0.7 }),
      ]),
    );
  },
});

/** A PIN input below a caption that comes and goes. */
export const PinContainerAnimation = ({ renderText, renderPinInput, ref }: Props) => {
  const [textOpacity] = useState(() => new Animated.Value(0));
  const [textScale] = useState(() => new Animated.Value(0.7));
  useImperativeHandle(ref, () => createHandle(textOpacity, textScale), [textOpacity, textScale]);
  return (
    <View>
      <Animated.View style={{ opacity: textOpacity, transform: [{ scale: textScale }] }}>
        {renderText()}
      </Animated.View>
      {renderPinInput()}
    </View>
  );
};
