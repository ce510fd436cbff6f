import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { UICatalogSceneTypes, uiCatalogInitialRoute } from '~/ui-catalog/UICatalogSceneTypes';
import { uiCatalogRoutes } from '~/ui-catalog/uiCatalogSceneLibrary';

export const uiCatalogScreenOptions = ({
  route,
  navigation,
}: {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}): StackNavigationOptions => {
  const { color } = colorScheme.foregroundColors.dark;
  const { title } = (route.params ?? {}) as { title?: string };
  return {
    headerTransparent: true,
    headerTitleAlign: 'center',
    headerTitle: () => (
      <View style={styles.title}>
        <TextPlain text={title} color={color} style={styles.titleText} />
      </View>
    ),
    headerStyle: { backgroundColor: 'transparent', borderBottomWidth: 0, elevation: 0 },
    headerLeft: () =>
      route.name === UICatalogSceneTypes.ROOT ? null : (
        <HeaderBackN5 color={color} onPress={() => navigation.goBack()} />
      ),
    // In a browser a card grows with its content, and nothing in it would scroll.
    cardStyle: styles.fill,
  };
};

const routes = [...uiCatalogRoutes, sceneRoute(SceneType.DEV_COLOR_INPUT)];

/** The index, and the pages over it. */
export const N5UICatalogNavigation = () => (
  <SceneStack
    routes={routes}
    initialRouteName={uiCatalogInitialRoute}
    screenOptions={uiCatalogScreenOptions}
  />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { flex: 1, justifyContent: 'center' },
  titleText: { textAlign: 'center' },
});
