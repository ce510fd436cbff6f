import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

type Player = typeof import('lottie-web').default;

// A wait that is over sooner, such as that for the first screen, needs no spinner.
const SPINNER_PATIENCE = 800;

let isPlayerLoaded = false;

// The player is large, and the first screen can be drawn without it.
const loadPlayer = async (): Promise<Player> => {
  const player = (await import('lottie-web/build/player/lottie_light')).default;
  isPlayerLoaded = true;
  return player;
};

/** Loads the player before the first animation asks for it. */
export const prepareVectorAnimations = () => {
  loadPlayer().catch(() => undefined);
};

/** Gives the player, unless the function that comes back was called before. */
const requestPlayer = (patience: number, use: (player: Player) => void) => {
  let isWanted = true;
  const load = () =>
    loadPlayer().then(
      (player) => {
        if (isWanted) {
          use(player);
        }
      },
      // Without its animations the app still does everything it should.
      () => undefined,
    );
  const timer = setTimeout(load, isPlayerLoaded ? 0 : patience);
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
};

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
    let started: AnimationItem | undefined;
    const cancelRequest = requestPlayer(isPlaying ? SPINNER_PATIENCE : 0, (player) => {
      started = player.loadAnimation({
        container,
        renderer: 'svg',
        loop: isPlaying,
        autoplay: isPlaying,
        animationData: source,
      });
      setAnimation(started);
    });
    return () => {
      cancelRequest();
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
