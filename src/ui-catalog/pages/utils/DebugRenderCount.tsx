import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createLogger } from '~/base/createLogger';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  color?: string;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Logs each count under this name. */
  loggerSource?: string;
  offsetX?: number;
  offsetY?: number;
};

/** Frames its parent and shows how often it has been drawn. */
export const DebugRenderCount = ({
  color = colorScheme.staticColors.white.color,
  backgroundColor = colorScheme.spotColors.red.color,
  style,
  loggerSource,
  offsetX = 5,
  offsetY = 5,
}: Props) => {
  // The compiler would skip the very drawings that are counted.
  'use no memo';
  const [logger] = useState(() => (loggerSource ? createLogger(loggerSource) : undefined));
  const count = useRef(0);
  logger?.log(count.current);
  count.current += 1;
  return (
    <View pointerEvents="none" style={[styles.frame, { borderColor: backgroundColor }]}>
      <View style={[styles.badge, { top: offsetY, right: offsetX, backgroundColor }, style]}>
        <TextPlain text={count.current} fontSize={14} color={color} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, borderWidth: 1 },
  badge: { position: 'absolute', paddingHorizontal: 10 },
});
