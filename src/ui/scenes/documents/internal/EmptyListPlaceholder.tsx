import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LIST_BOX_BORDER_RADIUS,
  LIST_BOX_HORIZONTAL_MARGIN,
} from '~/ui/components/list-boxes/listBoxMeasures';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  title: string;
  body: string;
  contentContainerPaddingTop?: number;
  /** Below the message. */
  children?: ReactNode;
};

export const EmptyListPlaceholder = ({
  title,
  body,
  contentContainerPaddingTop = 0,
  children,
}: Props) => (
  <View style={{ paddingTop: contentContainerPaddingTop + 10 }}>
    <View style={[styles.box, { backgroundColor: colorScheme.mutedColors.mute2.bg.color }]}>
      <TextBrand text={title} fontSizeName="rabbit" style={styles.centered} />
      <TextPlain text={body} style={styles.centered} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginHorizontal: LIST_BOX_HORIZONTAL_MARGIN,
    borderRadius: LIST_BOX_BORDER_RADIUS,
    padding: 30,
    gap: 10,
  },
  centered: { textAlign: 'center' },
});
