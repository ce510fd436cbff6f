import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { children?: ReactNode; border?: boolean; size?: 'large' | 'small' };

export const FooterButtonContainer = ({ children, border = false, size = 'large' }: Props) => (
  <View
    style={[
      styles.footer,
      { paddingVertical: size === 'large' ? 24 : 3 },
      border && [styles.border, { borderColor: colorScheme.foregroundColors.dark.shade2 }],
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
  border: {
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
