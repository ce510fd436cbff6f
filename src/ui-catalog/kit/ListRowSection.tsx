/*
 * Draws a box with vertical padding and optional hairlines above and below its children, the upper
 * one being on unless it is turned off.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  withBorderTop?: boolean;
  withBorderBottom?: boolean;
  /**
   * The default is read from the colour scheme at each render, not when the module loads.
   */
  borderColor?: string;
  children?: ReactNode;
};

/** A band around list rows. */
export const ListRowSection = ({
  withBorderTop = true,
  withBorderBottom = false,
  borderColor = colorScheme.foregroundColors.dark.shade1,
  children,
}: Props) => (
  <View
    style={{
      borderColor,
      borderTopWidth: withBorderTop ? 1 : 0,
      borderBottomWidth: withBorderBottom ? 1 : 0,
      paddingVertical: 18,
    }}
  >
    {children}
  </View>
);
