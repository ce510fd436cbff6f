import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import type { SceneConfig } from '~/ui/navigation5/SceneConfig';
import { SceneType } from '~/ui/navigation5/SceneType';
import { ScenePlaceholder } from './ScenePlaceholder';

const sceneTypes = [...new Set<string>(Object.values(SceneType))].sort();

/** The way to every scene while no navigator leads there. */
export const SceneList = () => {
  const [scene, setScene] = useState<SceneConfig>();

  if (scene) {
    return (
      <View style={styles.screen}>
        <Pressable
          accessibilityRole="button"
          onPress={() => setScene(undefined)}
          style={styles.header}
        >
          <Text style={styles.link}>‹ All scenes</Text>
        </Pressable>
        <ScenePlaceholder sceneType={scene.sceneType} params={scene} />
      </View>
    );
  }

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {`${sceneTypes.length} scenes`}
        </Text>
      </View>
      <FlatList
        data={sceneTypes}
        keyExtractor={(sceneType) => sceneType}
        renderItem={({ item: sceneType }) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => setScene({ sceneType })}
            style={styles.row}
          >
            <Text style={styles.link}>{sceneType}</Text>
          </Pressable>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { padding: 16, borderBottomWidth: 1, borderColor: '#d5d5d5' },
  title: { fontSize: 20, fontWeight: 'bold' },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  link: { color: '#1f4e9e', fontSize: 16 },
});
