import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

// The player is large, and the first screen can be drawn without it.
const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

const showProgress = (animation: AnimationItem, progress: number) => {
  const frames = animation.getDuration(true);
  // At the very end all layers are over and nothing would be seen.
  animation.goToAndStop(Math.max(0, Math.min(progress * frames, frames - 0.01)), true);
};

// The animation library counts its own listeners upwards.
let lastListenerId = 0;
// Outside the component: React's compiler takes a copy of a module's variable for the variable itself.
const createListenerId = () => {
  lastListenerId -= 1;
  return lastListenerId;
};

export const VectorAnimation = ({ source, progress, style }: VectorAnimationProps) => {
  const box = useRef<unknown>(null);
  const [animation, setAnimation] = useState<AnimationItem>();
  const isPlaying = progress === undefined;

  useEffect(() => {
    const container = box.current;
    if (!source || !(container instanceof Element)) {
      return;
    }
    let isWanted = true;
    let started: AnimationItem | undefined;
    loadPlayer().then(
      (player) => {
        if (!isWanted) {
          return;
        }
        started = player.loadAnimation({
          container,
          renderer: 'svg',
          loop: isPlaying,
          autoplay: isPlaying,
          animationData: source,
        });
        setAnimation(started);
      },
      // Without its animations the app still does everything it should.
      () => undefined,
    );
    return () => {
      isWanted = false;
      started?.destroy();
    };
  }, [source, isPlaying]);

  useEffect(() => {
    if (!animation || progress === undefined) {
      return;
    }
    if (typeof progress === 'number') {
      showProgress(animation, progress);
      return;
    }
    const listenerId = createListenerId();
    showProgress(animation, progress.get());
    progress.addListener(listenerId, (value) => showProgress(animation, value));
    return () => progress.removeListener(listenerId);
  }, [animation, progress]);

  return (
    <View
      ref={(element) => {
        box.current = element;
      }}
      aria-hidden
      style={style}
    />
  );
};
