import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { label: string; value?: string };

/** A line of what a panel's header sums up. */
export const HeaderDescriptionRow = ({ label, value }: Props) => {
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.row}>
      <TextPlain text={label} fontSize={13} color={color} style={styles.label} />
      <TextPlain
        text={value}
        fontSize={13}
        fontWeight="bold"
        color={color}
        numberOfLines={1}
        style={styles.value}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { marginRight: 10 },
  value: { flexShrink: 1 },
});
