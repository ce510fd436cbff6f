import { StyleSheet } from 'react-native';

export const statusFormStyles = StyleSheet.create({
  fill: { flex: 1 },
  // The submit button lies over the bottom.
  content: { paddingBottom: 120 },
});
