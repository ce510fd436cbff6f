import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { styling } from '~/ui/components/layout/styling';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BUTTON_HEIGHT, SpotButton } from './SpotButton';

type Props = {
  renderContent?: () => ReactNode;
  buttons?: readonly { readonly title: string; readonly onPress: () => unknown }[];
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
};

/** A card that tells what has been done or is waiting, with its buttons in a row below. */
export const Spot = ({ renderContent, buttons = [], style }: Props) => {
  const borderColor = colorScheme.foregroundColors.dark.shade2;
  return (
    <View style={[styles.card, { backgroundColor: colorScheme.staticColors.white.color }]}>
      <View style={[styles.content, style]}>{renderContent?.()}</View>
      {buttons.length > 0 && (
        <View style={[styles.buttons, { borderColor }]}>
          {buttons.map(({ title, onPress }, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a button is its position, and titles may be equal
              key={index}
              style={[styles.cell, index < buttons.length - 1 && styles.divided, { borderColor }]}
            >
              <SpotButton title={title} onPress={() => onPress()} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    margin: styling.sceneMarginSmall,
    ...createDropShadow(
      {
        shadowColor: colorScheme.staticColors.black.color,
        shadowOffset: { width: 0, height: 5 },
        shadowRadius: 4,
        shadowOpacity: 0.2,
      },
      { elevation: 2 },
    ),
  },
  content: { alignItems: 'center', justifyContent: 'center' },
  buttons: {
    flexDirection: 'row',
    height: BUTTON_HEIGHT,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  cell: { flex: 1 },
  divided: { borderRightWidth: StyleSheet.hairlineWidth },
});
