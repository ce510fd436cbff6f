import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';

/** The closer lies over the top, and the submit button over the bottom. */
export const useStatusFormContent = () => ({
  paddingTop: useSafeAreaInsets().top + NAVIGATION_HEIGHT,
  paddingBottom: 120,
});

export const statusFormStyles = StyleSheet.create({ fill: { flex: 1 } });
