import { StyleSheet, View } from 'react-native';
import { lighten, parseHex, rgba, toHex } from '~/ui/components/theme/colorMath';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { faintAlphas } from '~/ui/components/theme/colorSwatches';
import {
  LIST_BOX_BORDER_RADIUS,
  LIST_BOX_DRAG_HEIGHT,
  LIST_BOX_HORIZONTAL_MARGIN,
  LIST_BOX_VERTICAL_MARGIN,
} from './listBoxMeasures';

/** A free place in a list of draggable boxes. */
export const ListBoxDragSlot = () => {
  const { dark } = colorScheme.foregroundColors;
  const backgroundColor = rgba(toHex(lighten(parseHex(dark.color), 50)), faintAlphas.dark.shade1);
  return <View style={[styles.slot, { borderColor: dark.shade2, backgroundColor }]} />;
};

const styles = StyleSheet.create({
  slot: {
    height: LIST_BOX_DRAG_HEIGHT,
    marginHorizontal: LIST_BOX_HORIZONTAL_MARGIN,
    marginVertical: LIST_BOX_VERTICAL_MARGIN,
    borderRadius: LIST_BOX_BORDER_RADIUS,
    borderWidth: 1,
    borderStyle: 'dashed',
  },
});
