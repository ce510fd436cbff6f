import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { isDev } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { getThemeColor } from '~/ui/components/theme/colorScheme';
import { mainHubSpokeSceneTypes } from '~/ui/navigation5/stacks/mainSceneTypes';
import { sceneRoutes } from '~/ui/navigation5/stacks/sceneRoutes';
import { ScenePlaceholder } from './ScenePlaceholder';

const writtenScenes = [...new Set(Object.values(SceneType))].filter(
  (sceneType) => sceneRoutes[sceneType]?.load,
);

/** Of the navigators around this scene. */
const useRouteNames = () => {
  const names: string[] = [];
  let navigation: NavigationProp<ParamListBase> | undefined = useNavigation();
  while (navigation) {
    names.push(...(navigation.getState()?.routeNames ?? []));
    navigation = navigation.getParent();
  }
  return names;
};

/** To the written scenes that can be opened from here. */
const SceneLinks = () => {
  const routeNames = useRouteNames();
  const { navigateRequest } = useAppNavigation();
  return (
    <ScrollView contentContainerStyle={styles.links}>
      {writtenScenes
        .filter((sceneType) => routeNames.includes(sceneType))
        .map((sceneType) => (
          <Pressable
            key={sceneType}
            accessibilityRole="link"
            onPress={() => navigateRequest({ sceneType })}
          >
            <Text style={styles.link}>{sceneType}</Text>
          </Pressable>
        ))}
    </ScrollView>
  );
};

/** The header's buttons have the colour for a background that the scene itself would draw. */
const useHeaderBackground = (sceneColorConfig: SceneConfig['sceneColorConfig']) => {
  const navigation = useNavigation();
  const headerTheme = sceneColorConfig?.headerTheme;
  useLayoutEffect(() => {
    if (headerTheme) {
      const { bg, fgTheme, showShadow } = getThemeColor(headerTheme);
      navigation.setOptions({
        headerBackground: () => (
          <RoundeNavigationHeader theme={fgTheme} backgroundColor={bg} showShadow={showShadow} />
        ),
      });
    }
  }, [navigation, headerTheme]);
};

/** Stands in a navigator for a scene that isn't written yet. */
export const UnwrittenScene = () => {
  const { name, params } = useRoute<RouteProp<Record<string, Partial<SceneConfig> | undefined>>>();
  useHeaderBackground(params?.sceneColorConfig);
  const content = (
    <>
      <ScenePlaceholder sceneType={name} params={params} />
      {isDev() && <SceneLinks />}
    </>
  );
  // Sheets have no header of the navigator's, and bring the button that closes them.
  return mainHubSpokeSceneTypes.some((sceneType) => sceneType === name) ? (
    <HubSpokeContainer>{content}</HubSpokeContainer>
  ) : (
    <SceneBackground navHeaderTop>{content}</SceneBackground>
  );
};

const styles = StyleSheet.create({
  links: { padding: 24, gap: 12 },
  link: { color: '#1f4e9e', fontSize: 16 },
});
