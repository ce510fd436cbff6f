/*
 * Draws one pressable row: an optional title, the wrapped samples of a group's colours and a
 * chevron. Presses pass through useSinglePress before they reach onPress. A warning icon inside a
 * ColorBlock is a touchable of its own, so pressing it opens its alert and not the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ColorBlock } from './ColorBlock';
import type { ColorPairRecord } from './colorPairRecords';

type Props = {
  /**
   * Printed in bold, and also the row's accessibility label.
   */
  title?: string;
  /**
   * Drawn above title, for a heading of more than one text, as in the Theme row.
   */
  renderTitle?: () => ReactNode;
  /**
   * Their names serve as React keys, so they must differ within a row. Left out, as for Export and
   * Import, the row has no samples.
   */
  colors?: readonly ColorPairRecord[];
  backgroundColor?: string;
  onPress: () => void;
  testID?: string;
};

/** A row of the theme explorer: a group of colours, which opens to be changed. */
export const ColorNavDisplay = ({
  title,
  renderTitle,
  colors = [],
  backgroundColor = 'transparent',
  onPress,
  testID,
}: Props) => (
  <TouchableWithoutFeedback
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={useSinglePress(onPress)}
    testID={testID}
  >
    <View
      style={[
        styles.row,
        { backgroundColor, borderColor: colorScheme.foregroundColors.dark.shade2 },
      ]}
    >
      <View style={styles.content}>
        {renderTitle?.()}
        {title && <TextPlain text={title} fontWeight="bold" />}
        <View style={styles.colors}>
          {colors.map((colorPair) => (
            <ColorBlock key={colorPair.name} colorPair={colorPair} />
          ))}
        </View>
      </View>
      <View style={styles.chevron}>
        <Icon80 name="chevronRight" color={colorScheme.foregroundColors.dark.color} />
      </View>
    </View>
  </TouchableWithoutFeedback>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  content: {
    flex: 1,
    gap: 5,
    paddingVertical: 15,
    paddingLeft: styling.listItem.paddingHorizontal,
  },
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chevron: { width: 60, alignItems: 'center', justifyContent: 'center' },
});
