import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon112 } from '~/ui/components/icons/Icon112';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { title: string; icon?: IconN112Name; style?: StyleProp<ViewStyle> };

export const SpotContentTitleIcon = ({ title, icon, style }: Props) => {
  const { color } = colorScheme.foregroundColors.dark;
  return (
    <View style={[styles.content, style]}>
      <View style={[styles.title, icon && styles.aboveIcon]}>
        <TextPlain text={title} fontWeight="bold" color={color} style={styles.text} />
      </View>
      {icon && <Icon112 name={icon} color={color} />}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 60, paddingBottom: 50, alignItems: 'center', justifyContent: 'center' },
  title: { paddingHorizontal: 80 },
  aboveIcon: { paddingBottom: 30 },
  text: { textAlign: 'center', lineHeight: 22 },
});
