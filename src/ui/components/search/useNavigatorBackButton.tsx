/*
 * Replaces the navigator's `headerLeft` with a back button that shrinks and fades as the search
 * opens. The options are set anew when a value in the closure changes, while the movement itself
 * runs through the shared value and needs no new options.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import type { SearchProps } from './useSearchProps';

type ButtonProps = Pick<SearchProps, 'active' | 'activeSearchAnimatedValue'> & {
  color?: string;
  onPress: () => void;
};

const ShrinkingBackButton = ({ active, activeSearchAnimatedValue, ...backProps }: ButtonProps) => {
  // Half way the button has an opacity of 0.5 and a scale of 0.7; at the end it is invisible at
  // 0.4.
  const style = useAnimatedStyle(() => ({
    opacity: 1 - activeSearchAnimatedValue.get(),
    transform: [{ scale: 1 - 0.6 * activeSearchAnimatedValue.get() }],
  }));
  return (
    <Animated.View {...useHiddenLayer(active)} style={style}>
      <HeaderBackN5 {...backProps} />
    </Animated.View>
  );
};

type Options = Omit<ButtonProps, 'onPress'> & { rootScene: boolean };

/** Gives the navigator's bar a back button that makes way for that of the search. */
export const useNavigatorBackButton = ({
  active,
  activeSearchAnimatedValue,
  color,
  rootScene,
}: Options) => {
  const navigation = useNavigation();
  // A layout effect runs before the screen is painted, so the navigator's default button doesn't
  // flash up first. `active` has to be a dependency, or the button would keep the state it was
  // created with.
  useLayoutEffect(() => {
    if (rootScene) {
      return;
    }
    navigation.setOptions({
      headerLeft: () => (
        <ShrinkingBackButton
          active={active}
          activeSearchAnimatedValue={activeSearchAnimatedValue}
          color={color}
          onPress={() => navigation.goBack()}
        />
      ),
    });
  }, [navigation, active, activeSearchAnimatedValue, color, rootScene]);
};
