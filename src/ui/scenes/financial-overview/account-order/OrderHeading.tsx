import { StyleSheet, View } from 'react-native';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title: string; editLabel: string; onEditPress: () => void };

/** Over a list whose order the pen changes. */
export const OrderHeading = ({ title, editLabel, onEditPress }: Props) => (
  <View style={styles.row}>
    <TextPlain
      accessibilityRole="header"
      text={title}
      fontSize={13}
      fontWeight="black"
      uppercase
      style={styles.title}
    />
    <IconN80Button name="pen" accessibilityLabel={editLabel} onPress={onEditPress} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: styling.listItem.paddingHorizontal,
    marginRight: 20,
    marginVertical: 10,
  },
  title: { flex: 1 },
});
