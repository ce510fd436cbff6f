import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { isDev } from '~/app/config/deviceInfo';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneRoutes } from '~/ui/navigation5/stacks/sceneRoutes';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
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

/** Stands in a navigator for a scene that isn't written yet. */
export const UnwrittenScene = () => {
  const { name, params } = useRoute<RouteProp<Record<string, object | undefined>>>();
  return (
    <SceneBackground navHeaderTop>
      <ScenePlaceholder sceneType={name} params={params} />
      {isDev() && <SceneLinks />}
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  links: { padding: 24, gap: 12 },
  link: { color: '#1f4e9e', fontSize: 16 },
});
