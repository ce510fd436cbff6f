import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullRefresh, type PullRefreshProps } from './PullRefresh';

/** The spinner at the top of a screen whose list begins under a large header. */
export const PullRefreshSceneOverlay = ({
  style,
  ...pullRefreshProps
}: PullRefreshProps & { style?: StyleProp<ViewStyle> }) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.overlay, { top: top - 8 }, style]}>
      <PullRefresh {...pullRefreshProps} />
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: { position: 'absolute', left: 0, right: 0, height: 100, pointerEvents: 'none' },
});
