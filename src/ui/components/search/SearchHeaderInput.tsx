/*
 * Draws the toggled search field in two layers: a white capsule that changes its shape, and above
 * it the text input, which fades and slides in from the right. Both follow the same shared value
 * and so arrive together. The input stays mounted while the search is closed; `active` then hides
 * it from screen readers and the Tab key.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { SearchInputCapsule } from './SearchInputCapsule';
import { type SearchInputProps, SearchTextInput } from './SearchTextInput';

type Props = SearchInputProps & { width: number; height: number; startOffset: number };

/** The search field of a navigation bar, which grows out of the search button. */
export const SearchHeaderInput = ({
  width,
  height,
  startOffset,
  activeSearchAnimatedValue,
  ...inputProps
}: Props) => {
  const { top } = useSafeAreaInsets();
  // With a width of 262 the text is 131 points away and half opaque at 0.5.
  const textStyle = useAnimatedStyle(() => ({
    opacity: activeSearchAnimatedValue.get(),
    transform: [{ translateX: width * (1 - activeSearchAnimatedValue.get()) }],
  }));
  // The offset of 10 plus the safe area places the capsule as padding and the text as `top`; if
  // the two differed, the text would slip out of the capsule.
  return (
    <NavigationHeaderUI style={[styles.container, { paddingTop: 10 + top }]}>
      <SearchInputCapsule
        width={width}
        height={height}
        startOffset={startOffset}
        activeSearchAnimatedValue={activeSearchAnimatedValue}
      />
      <Animated.View
        aria-hidden={!inputProps.active}
        style={[styles.text, { top: 10 + top, height }, textStyle]}
      >
        <SearchTextInput {...inputProps} isHidden={!inputProps.active} />
      </Animated.View>
    </NavigationHeaderUI>
  );
};

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0 },
  text: { position: 'absolute', left: 0, right: 0 },
});
