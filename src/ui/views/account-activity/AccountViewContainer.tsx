import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { headerHeight: number; scenePaddingBottom: number; children?: ReactNode };

/** The frame of an account's activity, between the header and the tab bar. */
export const AccountViewContainer = ({ headerHeight, scenePaddingBottom, children }: Props) => (
  <View style={[styles.frame, { paddingTop: headerHeight, paddingBottom: scenePaddingBottom }]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colorScheme.staticColors.white.color },
});
