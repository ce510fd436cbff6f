/*
 * Draws the rounded card behind a module, with its margins and shadow. The shadow belongs to a
 * separate black view behind the card, so the card's colour can change without touching it; a
 * translucent colour would let the black show through.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import {
  MODULE_BORDER_RADIUS,
  MODULE_MARGIN_HORIZONTAL,
  MODULE_MARGIN_VERTICAL,
} from './dashboardLayout';

type Props = { color?: string; children?: ReactNode };

/** A module's card. */
export const ModuleStandardBackground = ({
  color = colorScheme.mutedColors.mute2.bg.color,
  children,
}: Props) => (
  <View style={styles.frame}>
    <View style={styles.shadow} />
    <View style={[styles.card, { backgroundColor: color }]}>{children}</View>
  </View>
);

/**
 * Each card takes half the vertical margin above and below, so two neighbours are one whole margin
 * apart.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    marginHorizontal: MODULE_MARGIN_HORIZONTAL,
    marginVertical: MODULE_MARGIN_VERTICAL / 2,
  },
  shadow: {
    ...StyleSheet.absoluteFill,
    borderRadius: MODULE_BORDER_RADIUS,
    borderWidth: 1,
    backgroundColor: 'black',
    ...createDropShadow({
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 3 },
      shadowRadius: 4,
      shadowOpacity: 0.1,
    }),
  },
  card: { flex: 1, borderRadius: MODULE_BORDER_RADIUS },
});
