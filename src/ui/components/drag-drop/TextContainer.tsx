/*
 * Draws a title as one line of text in a pill of fixed height with a shadow.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { dragDropStyles } from './dragDropStyles';

/**
 * The layout event is that of the whole pill, so its width includes the padding of 16 on either
 * side.
 */
type Props = { title: string; onLabelLayout?: (event: LayoutChangeEvent) => void };

/** A label beside the finger. */
export const TextContainer = ({ title, onLabelLayout }: Props) => (
  <View
    style={[
      styles.pill,
      dragDropStyles.shadow,
      { backgroundColor: colorScheme.actionColors.action.bg.color },
    ]}
    onLayout={onLabelLayout}
  >
    <TextPlain
      text={title}
      fontSize={13}
      color={colorScheme.actionColors.action.fg.color}
      numberOfLines={1}
    />
  </View>
);

/**
 * The radius is half the height, so the ends are half circles; change both together.
 */
const styles = StyleSheet.create({
  pill: {
    height: 30,
    paddingHorizontal: 16,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
