import { StyleSheet } from 'react-native';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';

/** The closer lies over the top, and the submit button over the bottom. */
export const statusFormStyles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: NAVIGATION_HEIGHT, paddingBottom: 120 },
});
