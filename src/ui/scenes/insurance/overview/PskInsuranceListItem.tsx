import { StyleSheet, View } from 'react-native';
import type { InsuranceSummary } from '~/api/types/insurances';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ListBoxTouchBadgeIcon } from '~/ui/components/list-boxes/ListBoxTouchBadgeIcon';
import { TextPlain, type TextPlainProps } from '~/ui/components/text/TextPlain';

type Props = {
  title: string;
  description: string;
  price?: string;
  frequency: string;
  icon: IconN80Name;
  item: InsuranceSummary;
  onPress: (item: InsuranceSummary) => void;
};

const Line = (props: TextPlainProps) => (
  <TextPlain fontSize={13} numberOfLines={1} accessibilityRole={undefined} {...props} />
);

/** One policy. */
export const PskInsuranceListItem = ({
  title,
  description,
  price,
  frequency,
  icon,
  item,
  onPress,
}: Props) => (
  <ListBoxTouchBadgeIcon badgeIcon={icon} boxHeight={80} onPress={() => onPress(item)}>
    <View style={styles.content}>
      <View style={styles.policy}>
        <Line text={title} fontSize={14} fontWeight="black" />
        <Line text={description} />
      </View>
      <View style={styles.price}>
        <Line text={price} />
        <Line text={frequency} />
      </View>
    </View>
  </ListBoxTouchBadgeIcon>
);

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  policy: { flex: 1, gap: 4 },
  price: { alignItems: 'flex-end', gap: 4 },
});
