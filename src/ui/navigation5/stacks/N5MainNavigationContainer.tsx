import { type ComponentRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { hubSpokeScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { useHubSpokeExtensions } from '~/ui/navigation5/navigatorAccessors';
import { N5MainNavigationContainerRoutes } from '~/ui/navigation5/routeNames';
import { NotificationCenter } from '~/ui/views/notification-center/NotificationCenter';
import { QuickAccess } from '~/ui/views/quick-access/QuickAccess';
import { AreaNavigationContainer } from './AreaNavigationContainer';
import { mainHubSpokeSceneTypes } from './mainSceneTypes';
import { N5MainNavigation } from './N5MainNavigation';
import { extensionRoute, SceneStack, sceneRoute } from './SceneStack';

const { N5_MAIN_NAVIGATION } = N5MainNavigationContainerRoutes;

const [outboxItemDetails, ...furtherScenes] = mainHubSpokeSceneTypes.map((sceneType) =>
  sceneRoute(sceneType),
);
const routes = [
  ...(outboxItemDetails ? [outboxItemDetails] : []),
  { name: N5_MAIN_NAVIGATION, component: N5MainNavigation },
  ...furtherScenes,
];

/** The whole logged-in app. */
export const N5MainNavigationContainer = () => {
  const [navigationLayer, setNavigationLayer] = useState<ComponentRef<typeof View> | null>(null);
  const extensionRoutes = useHubSpokeExtensions();
  return (
    <View style={styles.fill}>
      <View ref={setNavigationLayer} style={styles.fill}>
        <AreaNavigationContainer>
          <SceneStack
            routes={[...routes, ...extensionRoutes.map(extensionRoute)]}
            initialRouteName={N5_MAIN_NAVIGATION}
            screenOptions={hubSpokeScreenOptions}
          />
        </AreaNavigationContainer>
      </View>
      <NotificationCenter blurredView={navigationLayer} />
      <ScreenReaderConditional.Off>
        <QuickAccess />
      </ScreenReaderConditional.Off>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
