import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import {
  type StackCardInterpolationProps,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { View } from 'react-native';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { mutedColorTheme } from '~/core/navigation/sceneColorConfigs';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { HeaderTitleN5 } from '~/ui/components/headers/HeaderTitle';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { clipped } from '~/ui/components/layout/clipped';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { colorScheme, getThemeColor } from '~/ui/components/theme/colorScheme';
import { StackHeader } from './StackHeader';

type ScreenProps = { route: RouteProp<ParamListBase>; navigation: NavigationProp<ParamListBase> };

/**
 * In a browser a card grows with its content, and lists would mount every row. It would also scroll
 * to a focused row beneath the tab bar, and stay there.
 */
const fullHeight = { flex: 1, overflow: clipped };

/** Long titles shrink before they reach the button on either side. */
const besideButtons = { maxWidth: displayWidth - 2 * 58 };

const getStackOptions = ({ route, navigation }: ScreenProps): StackNavigationOptions => {
  const config = (route.params ?? {}) as Partial<SceneConfig>;
  const themeColor = getThemeColor((config.sceneColorConfig ?? mutedColorTheme).headerTheme);
  const color = themeColor.fg || colorScheme.foregroundColors.dark.color;
  return {
    ...TransitionPresets.SlideFromRightIOS,
    headerMode: 'float',
    header: (props) => <StackHeader {...props} />,
    headerTransparent: true,
    headerTitleAlign: 'center',
    headerTitleContainerStyle: besideButtons,
    headerTitle: () => (
      <HeaderTitleN5
        color={color}
        title={config.title}
        titleId={config.titleId}
        subtitle={config.subtitle}
        subtitleNumberStyle={config.subtitleNumberStyle}
        sceneType={config.sceneType ?? route.name}
        id={config.id}
      />
    ),
    headerLeft: () =>
      config.root ? <View /> : <HeaderBackN5 color={color} onPress={() => navigation.goBack()} />,
    headerBackground: config.standardHeaderBackground
      ? () => (
          <RoundeNavigationHeader
            theme={themeColor.fgTheme}
            backgroundColor={themeColor.bg}
            showShadow={themeColor.showShadow}
          />
        )
      : undefined,
    cardStyle: fullHeight,
  };
};

/** For the stacks inside the tabs: the header follows from the scene's configuration. */
export const genericStackScreenOptions = () => getStackOptions;

/** For overlay stacks: with a control that closes the whole stack. */
export const genericOverlayScreenOptions = (props: ScreenProps): StackNavigationOptions => {
  const { sceneColorConfig } = (props.route.params ?? {}) as Partial<SceneConfig>;
  const color = sceneColorConfig
    ? getThemeColor(sceneColorConfig.headerTheme).fg
    : colorScheme.foregroundColors.dark.color;
  return {
    gestureEnabled: true,
    ...getStackOptions(props),
    headerRight: () => <HeaderCloserN5 color={color} />,
  };
};

/** The card rises over the screen beneath, which dims. */
const riseOverScreenBeneath = ({ current, layouts }: StackCardInterpolationProps) => ({
  cardStyle: {
    transform: [
      {
        translateY: current.progress.interpolate({
          inputRange: [0, 1],
          outputRange: [layouts.screen.height, 0],
          extrapolate: 'clamp',
        }),
      },
    ],
  },
  overlayStyle: {
    opacity: current.progress.interpolate({
      inputRange: [0, 1],
      outputRange: [0, 0.4],
      extrapolate: 'clamp',
    }),
  },
});

/** For stacks that hold whole navigators. */
export const navigationScreenOptions: StackNavigationOptions = {
  headerShown: false,
  cardOverlayEnabled: true,
  cardStyle: { ...fullHeight, backgroundColor: 'transparent' },
  cardStyleInterpolator: riseOverScreenBeneath,
};

/** For scenes that rise as a sheet over whatever is shown and draw their own header. */
export const hubSpokeScreenOptions: StackNavigationOptions = {
  ...navigationScreenOptions,
  presentation: 'transparentModal',
  detachPreviousScreen: false,
};
