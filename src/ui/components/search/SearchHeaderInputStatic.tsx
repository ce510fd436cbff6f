/*
 * Draws a search field with a surface and shadow of its own, in one of two modes. With
 * `toggleSearchEnabled` it fades in and rises as the search opens, and refuses touches while the
 * search is closed. Without it the field is always there, and the shared value does no more than
 * strengthen the shadow.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { type SearchInputProps, SearchTextInput } from './SearchTextInput';
import { SEARCH_FIELD_HEIGHT } from './searchMeasures';

type Props = SearchInputProps & {
  /**
   * A field that isn't editable stays visible, dimmed to `ACTIVE_OPACITY`.
   */
  editable?: boolean;
  /** Shown only while the search is open. */
  toggleSearchEnabled?: boolean;
};

/** A search field that lies below a navigation bar, or anywhere in a screen. */
export const SearchHeaderInputStatic = ({
  activeSearchAnimatedValue,
  editable = true,
  toggleSearchEnabled = false,
  ...inputProps
}: Props) => {
  // Follows `active` and not the animation, so a closing field refuses touches while it is still
  // fading out.
  const isHidden = toggleSearchEnabled && !inputProps.active;
  const fieldStyle = useAnimatedStyle(() => {
    // The fixed 1 gives full opacity and no shift. A toggled field at 0.5 is half opaque and 4
    // points low.
    const progress = toggleSearchEnabled ? activeSearchAnimatedValue.get() : 1;
    return { opacity: progress, transform: [{ translateY: 8 * (1 - progress) }] };
  });
  // Runs from 0.3 to 1, so half way it is 0.65.
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: 0.3 + 0.7 * activeSearchAnimatedValue.get(),
  }));
  return (
    <View
      aria-hidden={isHidden}
      style={[
        styles.frame,
        { opacity: editable ? 1 : ACTIVE_OPACITY, pointerEvents: isHidden ? 'none' : 'auto' },
      ]}
    >
      <Animated.View style={[styles.field, fieldStyle]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.shadow,
            { borderColor: colorScheme.foregroundColors.dark.shade2 },
            shadowStyle,
          ]}
        />
        <View style={styles.surface}>
          <SearchTextInput
            {...inputProps}
            editable={editable}
            isHidden={isHidden}
            isAlwaysShown={!toggleSearchEnabled}
          />
        </View>
      </Animated.View>
    </View>
  );
};

/**
 * The shadow has a view of its own beneath `surface`, because `overflow: 'hidden'` on the same
 * view would cut the shadow off on iOS.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: 15, paddingBottom: 8 },
  field: { height: SEARCH_FIELD_HEIGHT },
  shadow: {
    borderRadius: 20,
    backgroundColor: colorScheme.staticColors.white.color,
    ...createDropShadow(
      { shadowRadius: 4, shadowOpacity: 0.14 },
      { margin: -1, borderRadius: 21, borderWidth: 1 },
    ),
  },
  surface: {
    flex: 1,
    borderRadius: 20,
    backgroundColor: colorScheme.staticColors.white.color,
    overflow: 'hidden',
  },
});
