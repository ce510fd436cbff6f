import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { getScanWindow } from './scanWindow';

const RADIUS = 10;
/** Thick enough to cover the view from any place of the window. */
const FRAME = 1000;

/** Veils the camera's view, but for the window in which the code line has to be. */
export const ScanWindowOverlay = ({
  viewSize,
}: {
  viewSize: { width: number; height: number };
}) => {
  const { left, top, width, height } = getScanWindow(viewSize);
  return (
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <View
        style={{
          position: 'absolute',
          left: left - FRAME,
          top: top - FRAME,
          width: width + 2 * FRAME,
          height: height + 2 * FRAME,
          borderWidth: FRAME,
          borderRadius: FRAME + RADIUS,
          borderColor: colorScheme.staticColors.white.color,
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  veil: { opacity: 0.5, overflow: 'hidden', pointerEvents: 'none' },
});
