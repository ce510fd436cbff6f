import { StyleSheet, View } from 'react-native';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { holderName?: string; accountName: string; accountNumber: string };

export const InvestBoxHeader = ({ holderName, accountName, accountNumber }: Props) => {
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.header}>
      <TextPlain text={holderName} fontSize={13} color={color} numberOfLines={1} lineItem />
      <TextPlain text={accountName} fontWeight="black" color={color} numberOfLines={1} lineItem />
      <TextNumber text={accountNumber} color={color} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 20 },
});
