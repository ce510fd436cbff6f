import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { N5MainNavigationContainerRoutes } from '~/core/navigation/routeNames';
import { ScreenReaderConditional } from '~/ui/components/accessibility/ScreenReaderConditional';
import { hubSpokeScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { useHubSpokeExtensions } from '~/ui/navigation5/navigatorAccessors';
import { QuickAccess } from '~/ui/scenes/payments/quick-access/QuickAccess';
import { NotificationCenter } from '~/ui/views/notification-center/NotificationCenter';
import { AreaNavigationContainer } from './AreaNavigationContainer';
import { loadScenesAhead } from './loadScenesAhead';
import { N5MainNavigation } from './N5MainNavigation';
import { extensionRoute, SceneStack, scenesShownAs } from './SceneStack';

const { N5_MAIN_NAVIGATION } = N5MainNavigationContainerRoutes;

const routes = [
  { name: N5_MAIN_NAVIGATION, component: N5MainNavigation },
  ...scenesShownAs('sheet'),
];

/** The whole logged-in app. */
export const N5MainNavigationContainer = () => {
  const extensionRoutes = useHubSpokeExtensions();

  useEffect(() => {
    const timers = [
      // By then the home scene has its data.
      setTimeout(
        () => loadScenesAhead(SceneType.FINANCIAL_OVERVIEW, SceneType.ACCOUNT, SceneType.MENU),
        2000,
      ),
      // Whoever is offline once the bank has taken a payment couldn't fetch them to sign it. Nobody gets
      // that far sooner, and the first scene that is visited needn't wait for them.
      setTimeout(
        () => loadScenesAhead(SceneType.SIGNING, SceneType.PAYMENT_OTP_VERIFICATION),
        5000,
      ),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);

  return (
    <View style={styles.fill}>
      <AreaNavigationContainer>
        <SceneStack
          routes={[...routes, ...extensionRoutes.map(extensionRoute)]}
          initialRouteName={N5_MAIN_NAVIGATION}
          screenOptions={hubSpokeScreenOptions}
        />
      </AreaNavigationContainer>
      <NotificationCenter />
      <ScreenReaderConditional.Off>
        <QuickAccess />
      </ScreenReaderConditional.Off>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
