import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextComp } from '~/ui/components/text/TextComp';
import { INPUT_ENTITY_DISABLED_OPACITY } from './inputEntitySizes';
import type { useTextInputEntityColors } from './useTextInputEntityColors';

type Props = {
  text: string;
  colors: ReturnType<typeof useTextInputEntityColors>;
  style?: StyleProp<ViewStyle>;
};

export const InputPrefix = ({ text, colors, style }: Props) => (
  <View style={[styles.box, { borderColor: colors.borderColor }, style]}>
    <TextComp text={text} color={colors.colorSwatchForeground.color} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    marginRight: 5,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 12,
  },
  text: { opacity: INPUT_ENTITY_DISABLED_OPACITY },
});
