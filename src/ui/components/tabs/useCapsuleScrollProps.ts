import { useRef, useState } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';

export type CapsuleContentHandle = { scrollToIndex: (index: number) => void };

/**
 * What a strip of capsule tabs and its pages share: the properties of `CapsuleScrollTabs`, those of
 * `CapsuleScrollContent`, and the index of the page shown.
 */
export const useCapsuleScrollProps = (initialIndex = 0) => {
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const [capsuleTabControlled, setCapsuleTabControlled] = useState(false);
  const contentScrollRef = useRef<CapsuleContentHandle>(null);

  const scrollValue = useSharedValue(0);
  /** The offset at which the pages last rested. */
  const scrollLockedValue = useSharedValue(0);
  /** 0: the capsule stays at the resting offset; 1: it follows the pages. */
  const scrollSpringValue = useSharedValue(0);
  const targetScrollValue = useDerivedValue(() => {
    const resting = scrollLockedValue.get();
    return resting + scrollSpringValue.get() * (scrollValue.get() - resting);
  });

  const onTabPress = (index: number) => {
    if (capsuleTabControlled || !contentScrollRef.current) {
      return;
    }
    setCapsuleTabControlled(true);
    contentScrollRef.current.scrollToIndex(index);
  };
  const onChangeIndex = (index: number) => {
    setActiveIndex(index);
    setCapsuleTabControlled(false);
  };

  return [
    { targetScrollValue, onTabPress, activeIndex, capsuleTabControlled, initialIndex },
    {
      scrollValue,
      scrollLockedValue,
      scrollSpringValue,
      onChangeIndex,
      contentScrollRef,
      activeIndex,
      initialIndex,
    },
    activeIndex,
  ] as const;
};
