import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { getTKColorPair, type TKStatusColor } from '../../getTKColorPair';

type Props = { statusColor: TKStatusColor; detailText: string };

/** A value on a ground that says whether it is good news. "-" is none. */
export const TKColorValueLabel = ({ statusColor, detailText }: Props) => {
  if (detailText === '-') {
    return (
      <View style={styles.label}>
        <TextPlain text={detailText} fontSize={13} />
      </View>
    );
  }
  const { backgroundColor, textColor } = getTKColorPair(statusColor);
  return (
    <View style={[styles.label, styles.pill, { backgroundColor }]}>
      <TextPlain text={detailText} fontSize={13} fontWeight="bold" color={textColor} />
    </View>
  );
};

const styles = StyleSheet.create({
  label: { height: 26, justifyContent: 'center' },
  pill: { alignSelf: 'flex-start', paddingHorizontal: 8, borderRadius: 4 },
});
