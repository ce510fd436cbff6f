import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { EnvironmentSwitcher } from './EnvironmentSwitcher';
import { EnvNavigationContainerRoutes, type EnvRouteParams } from './environmentRoutes';
import { EmptyHeader, Header } from './Header';
import { EnvSelectScreen, SitecoreEnvironmentSelectScreen } from './selectionScreens';

const { ENVIRONMENT_SWITCHER, SITECORE_SELECT, ENV_SELECT } = EnvNavigationContainerRoutes;

const Stack = createStackNavigator<EnvRouteParams>();

/** Covers the app while start-up waits for a developer's choice. */
export const EnvironmentSwitcherNavigation = () => (
  <View style={StyleSheet.absoluteFill}>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator
        initialRouteName={ENVIRONMENT_SWITCHER}
        screenOptions={{
          presentation: 'modal',
          header: () => <Header hasCloser={false} />,
          // In a browser a card grows with its content, and nothing in it would scroll.
          cardStyle: styles.card,
        }}
      >
        <Stack.Screen
          name={ENVIRONMENT_SWITCHER}
          component={EnvironmentSwitcher}
          options={{ header: () => <EmptyHeader /> }}
        />
        <Stack.Screen
          name={SITECORE_SELECT}
          component={SitecoreEnvironmentSelectScreen}
          options={{ header: () => <Header title="Sitecore Environment" /> }}
        />
        <Stack.Screen
          name={ENV_SELECT}
          component={EnvSelectScreen}
          options={({ route }) => ({ header: () => <Header title={route.params.title} /> })}
        />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

const styles = StyleSheet.create({ card: { flex: 1 } });
