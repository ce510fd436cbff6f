/*
 * Draws the layer over the list that holds the company selector and the button to the account
 * settings. It follows the scroll offset in two ways: an animated style fades and moves it without
 * a render, while a reaction turns the crossing of LEAVING_DISTANCE into React state, as touches
 * are governed by props. Faded out, it still lies over the list, so it must then let touches pass.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CompanySelectorNavigationHeader } from '~/ui/scenes/account-holders/shared/CompanySelectorNavigationHeader';

/** The list has then taken the header out of sight. */
const LEAVING_DISTANCE = 200;

type Props = {
  scrollValue: SharedValue<number>;
  /** By a card that has grown over the dashboard. */
  isCovered: boolean;
  /** The keyboard is in the header, wherever the list is. */
  onFocus: () => void;
};

/** For whom the customer acts, and the way to choose the accounts shown. It leaves with the list. */
export const DashboardHeader = ({ scrollValue, isCovered, onFocus }: Props) => {
  const { top } = useSafeAreaInsets();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const { navigateOverlayRequest } = useAppNavigation();
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT);
  const [hasLeft, setHasLeft] = useState(false);
  // The first function is evaluated as the offset changes, but state is set only when its answer
  // differs from the last one. On the first run there is no last one, so the state is set once at
  // the start, to false for a list at its top.
  useAnimatedReaction(
    () => scrollValue.get() >= LEAVING_DISTANCE,
    (isOutOfSight, wasOutOfSight) => {
      if (isOutOfSight !== wasOutOfSight) {
        // Reactions run on the UI thread, and a state setter must be called on the React Native
        // one.
        scheduleOnRN(setHasLeft, isOutOfSight);
      }
    },
  );
  // With 'box-none' the buttons can be pressed and touches beside them reach the list; 'none'
  // shuts out the buttons too.
  const touches = hasLeft ? 'none' : 'box-none';
  // At an offset of 100 the header is half faded and has moved up by 10. A list pulled down to -50
  // moves it down by 5, while the clamp keeps the opacity at 1.
  const movement = useAnimatedStyle(() => ({
    opacity: interpolate(scrollValue.get(), [0, LEAVING_DISTANCE], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateY: -scrollValue.get() / 10 }],
  }));
  return (
    <Animated.View
      {...useHiddenLayer(isCovered, touches)}
      onFocus={onFocus}
      style={[styles.header, { top }, movement]}
    >
      <View style={styles.selector} pointerEvents={touches}>
        <CompanySelectorNavigationHeader />
      </View>
      {isScreenReaderEnabled ? null : (
        <IconN80Button
          name="pen"
          accessibilityLabel={labels.sceneTitle}
          color={colorScheme.commonColors.dashboard.fg.color}
          onPress={() => navigateOverlayRequest(SceneProcedures.dashboardSettingsAccountsScene())}
          style={styles.edit}
        />
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  // Over the list, which comes after it.
  header: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  selector: { alignItems: 'flex-start' },
  edit: { position: 'absolute', top: 0, right: 15, height: NAVIGATION_HEIGHT },
});
