import { StyleSheet, TouchableOpacity } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { onPress: () => void; text?: string; color?: string; backgroundColor?: string };

export const ClearButton = ({ onPress, text, color, backgroundColor }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.button, { backgroundColor }]}
  >
    <TextPlain
      text={text}
      fontSize={13}
      fontWeight="bold"
      color={color}
      accessibilityRole={undefined}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    ...createDropShadow(
      {
        shadowColor: colorScheme.staticColors.black.color,
        shadowOffset: { width: 0, height: 4 },
        shadowRadius: 5,
        shadowOpacity: 0.26,
      },
      { elevation: 2 },
    ),
  },
});
