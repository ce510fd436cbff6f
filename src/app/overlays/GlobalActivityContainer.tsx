import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  ACTIVITY_FADE_DURATION,
  GlobalActivityActions,
  globalActivitySelector,
} from '~/core/globalActivity/globalActivityReducer';
import { Spinner } from '~/ui/components/loading/Spinner';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';

/** Covers the app while anything in it is busy. */
export const GlobalActivityContainer = () => {
  const dispatch = useDispatch();
  const activity = useSelector(globalActivitySelector.currentActivity);
  // The list is already empty while the overlay fades out, so it keeps its colour by itself.
  const [shownColor, setShownColor] = useState<string>();
  if (activity?.backgroundColor && !shownColor) {
    setShownColor(activity.backgroundColor);
  }

  const completeFadeOut = () => {
    setShownColor(undefined);
    dispatch(GlobalActivityActions.transitionOutComplete());
  };

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents={activity ? 'auto' : 'none'}>
      <FadeGroup
        show={!!activity}
        softMount
        durationIn={ACTIVITY_FADE_DURATION}
        durationOut={ACTIVITY_FADE_DURATION}
        onFadeInComplete={() => dispatch(GlobalActivityActions.transitionInComplete())}
        onFadeOutComplete={completeFadeOut}
        style={styles.content}
      >
        <View
          style={[
            StyleSheet.absoluteFill,
            shownColor
              ? { backgroundColor: shownColor, opacity: 0.8 }
              : { backgroundColor: colorScheme.staticColors.white.color },
          ]}
        />
        <Spinner colorTheme={activity?.spinnerThemeType} />
      </FadeGroup>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
