import { StyleSheet, Text, View } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { text?: string; hideBackground?: boolean };

/** A short warning in place of a value. */
export const TextWarning = ({ text, hideBackground = false }: Props) =>
  text ? (
    <View
      style={[
        styles.box,
        !hideBackground && [
          styles.filled,
          { backgroundColor: colorScheme.staticColors.white.color },
        ],
      ]}
    >
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.text, { color: colorScheme.foregroundColors.dark.color }]}
      >
        {text}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: { borderRadius: 4, paddingVertical: 1 },
  filled: { paddingHorizontal: 5 },
  text: { fontSize: 11, paddingBottom: 0 },
});
