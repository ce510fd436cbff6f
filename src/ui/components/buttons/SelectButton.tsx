import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSinglePress } from './useSinglePress';

type Props = {
  title: string;
  onPress?: () => unknown;
  colorPairBrandVariation?: ColorPairBrandVariation;
  bgVariationKey?: 'color' | 'variation1' | 'variation2' | 'variation3';
  uppercase?: boolean;
  testID?: string;
};

/** A box with a short value that can be changed, such as a currency. */
export const SelectButton = ({
  title,
  onPress,
  colorPairBrandVariation = colorScheme.actionColors.action,
  bgVariationKey = 'color',
  uppercase = false,
  testID,
}: Props) => (
  <TouchableHighlight
    accessibilityRole="button"
    testID={testID}
    underlayColor="transparent"
    onPress={useSinglePress(onPress)}
  >
    <View style={[styles.box, { backgroundColor: colorPairBrandVariation.bg[bgVariationKey] }]}>
      <TextPlain
        text={title}
        fontSize={13}
        color={colorPairBrandVariation.fg.color}
        uppercase={uppercase}
        accessibilityRole={undefined}
      />
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  box: {
    borderRadius: 12,
    paddingHorizontal: 30,
    paddingVertical: 12,
    ...createDropShadow({
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.15,
      shadowRadius: 2,
    }),
  },
});
