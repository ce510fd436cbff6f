import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { springConfig } from '~/ui/components/animation/springConfig';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** What else lies at the bottom of the screen makes way for the drawer. */
const useRoomForDrawer = (active: boolean) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    const isDrawerShown = isFocused && active;
    dispatch(AppStatusActions.showTabs(!isDrawerShown));
    if (isFocused) {
      dispatch(active ? QuickAccessOverlayActions.hide() : QuickAccessOverlayActions.show());
    }
  }, [dispatch, isFocused, active]);
  useEffect(
    () => () => {
      dispatch(AppStatusActions.showTabs(true));
    },
    [dispatch],
  );
};

type Props = {
  active: boolean;
  /** Of the content. */
  height: number;
  children?: ReactNode;
};

/** Slides in from below, for what can be done with what is selected on the screen. */
export const SceneFooterDrawer = ({ active, height, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const shown = useSharedValue(active ? 1 : 0);
  useRoomForDrawer(active);

  useEffect(() => {
    shown.set(withSpring(active ? 1 : 0, springConfig({ damping: 500, stiffness: 500 })));
  }, [shown, active]);

  const fullHeight = height + bottom;
  const slide = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: fullHeight * (1 - shown.get()) }],
  }));
  return (
    <Animated.View
      {...useHiddenLayer(!active)}
      style={[
        styles.drawer,
        {
          height: fullHeight,
          paddingBottom: bottom,
          backgroundColor: colorScheme.mutedColors.mute1.bg.color,
        },
        slide,
      ]}
    >
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  drawer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    ...createDropShadow(
      { shadowOffset: { width: 0, height: -3 }, shadowRadius: 4, shadowOpacity: 0.2 },
      { elevation: 2 },
    ),
  },
});
