import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { withBorder: boolean; errorMessage?: string; children: ReactNode };

/** One operation on the receipt of several. */
export const ReceiptItemFrame = ({ withBorder, errorMessage, children }: Props) => (
  <View
    style={[
      styles.item,
      withBorder && [styles.border, { borderColor: colorScheme.foregroundColors.dark.shade1 }],
    ]}
  >
    {children}
    <TextPlain
      text={errorMessage}
      noRenderRule="nil-or-empty"
      fontSize={13}
      color={colorScheme.spotColors.red.color}
    />
  </View>
);

const styles = StyleSheet.create({
  // Higher only for a long reason, which is read whole.
  item: { minHeight: 80, marginHorizontal: 20, paddingVertical: 4, justifyContent: 'center' },
  border: { borderBottomWidth: 1 },
});
