import type { ReactNode } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { LinearGradient } from '~/platform/gradient/LinearGradient';
import { rgba } from '~/ui/components/theme/colorMath';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  scrollViewProps?: ScrollViewProps;
};

/** Its content fades out at the lower edge, where a footer follows. */
export const ScrollViewOverflow = ({ children, style, scrollViewProps }: Props) => {
  const { color } = colorScheme.mutedColors.mute1.bg;
  return (
    <View style={style}>
      <ScrollView {...scrollViewProps}>{children}</ScrollView>
      <View style={styles.edge}>
        <LinearGradient colors={[rgba(color, 0), color]} style={styles.gradient} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  gradient: { height: 30 },
});
