import { ScrollView, StyleSheet, Text } from 'react-native';

type Props = { sceneType: string; params?: object };

/** Stands where a scene will be: which one it is, and what it was opened with. */
export const ScenePlaceholder = ({ sceneType, params = {} }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <Text accessibilityRole="header" style={styles.name}>
      {sceneType}
    </Text>
    <Text style={styles.params}>{JSON.stringify(params, null, 2)}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  content: { padding: 24, gap: 16 },
  name: { fontSize: 22, fontWeight: 'bold' },
  params: { fontFamily: 'monospace', fontSize: 13, lineHeight: 20 },
});
