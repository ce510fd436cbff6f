import { Image, StyleSheet, View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';
import { displayWidth } from '~/ui/components/layout/displaySize';

type Props = { url: string; accessibilityLabel: string; onTenTaps: () => void };

/** Keeps its place, and hears taps, also without its picture. */
export const LoginLogo = ({ url, accessibilityLabel, onTenTaps }: Props) => {
  const tenTaps = useTapGesture({ numberOfTaps: 10, runOnJS: true, onActivate: onTenTaps });
  return (
    <GestureDetector gesture={tenTaps}>
      <View style={styles.logo}>
        <Image
          source={{ uri: url }}
          resizeMode="contain"
          accessible
          accessibilityRole="image"
          accessibilityLabel={accessibilityLabel}
          style={styles.picture}
        />
      </View>
    </GestureDetector>
  );
};

const edge = (displayWidth * 2) / 3;

const styles = StyleSheet.create({
  logo: { width: edge, height: edge },
  picture: { width: edge, height: edge },
});
