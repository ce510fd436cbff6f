import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DownToEdge } from '~/ui/components/scene/DownToEdge';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Goes on below its lower edge, in the colour of the control there, while the screen springs. */
export const PaymentApproveContainerWrapper = ({ children }: { children?: ReactNode }) => (
  <DownToEdge>
    <View style={[styles.strip, { backgroundColor: colorScheme.staticColors.white.color }]} />
    {children}
  </DownToEdge>
);

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: -40, height: 40 },
});
