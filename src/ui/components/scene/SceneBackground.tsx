import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { RoomBelowContext } from './roomBelow';
import { useFocusAwareStatusBar } from './statusBar';

type Props = {
  children?: ReactNode;
  /** Of the whole screen, insets included. */
  color?: string;
  /** The navigation header lies over the top of the screen. */
  navHeaderTop?: boolean;
  /** The tab bar lies over the bottom of the screen. */
  navTabBottom?: boolean;
  /** The line under a header that has no background of its own. */
  headerBorder?: boolean;
  edges?: readonly Edge[];
  /** Of the status bar's content. */
  sceneTheme?: 'light' | 'dark';
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** The scene's type, unless given. */
  testID?: string;
};

/** The frame in which every screen is drawn. */
export const SceneBackground = ({
  children,
  color = colorScheme.mutedColors.mute1.bg.color,
  navHeaderTop = false,
  navTabBottom = false,
  headerBorder = true,
  edges = navTabBottom ? ['top'] : ['top', 'bottom'],
  sceneTheme = 'dark',
  style,
  containerStyle,
  testID,
}: Props) => {
  useFocusAwareStatusBar(sceneTheme);
  const { bottom } = useSafeAreaInsets();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const { name, params } = useRoute();
  const { standardHeaderBackground } = (params ?? {}) as {
    standardHeaderBackground?: boolean;
  };
  const hasLine = navHeaderTop && headerBorder && !standardHeaderBackground;
  return (
    <SafeAreaView edges={edges} style={[styles.fill, { backgroundColor: color }]}>
      <View
        style={[
          styles.fill,
          {
            paddingTop: navHeaderTop ? NAVIGATION_HEIGHT : 0,
            paddingBottom: navTabBottom ? tabBarSafeHeight : 0,
          },
          style,
        ]}
      >
        <View
          style={[
            styles.fill,
            hasLine && [styles.line, { borderColor: colorScheme.foregroundColors.dark.shade1 }],
          ]}
        >
          <View style={[styles.fill, containerStyle]} testID={testID ?? name}>
            <RoomBelowContext value={edges.includes('bottom') ? bottom : 0}>
              {children}
            </RoomBelowContext>
          </View>
        </View>
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { borderTopWidth: 1 },
});
