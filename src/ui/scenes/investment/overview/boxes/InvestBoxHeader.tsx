import { StyleSheet, View } from 'react-native';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useInvestBoxLayout } from './useInvestBoxLayout';

type Props = { holderName?: string; accountName: string; accountNumber: string };

export const InvestBoxHeader = ({ holderName, accountName, accountNumber }: Props) => {
  const { boxHeight } = useInvestBoxLayout();
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={[styles.header, { paddingTop: boxHeight * 0.05 }]}>
      <TextPlain text={holderName} fontSize={13} color={color} numberOfLines={1} lineItem />
      <TextPlain text={accountName} fontWeight="black" color={color} numberOfLines={1} lineItem />
      <TextNumber text={accountNumber} color={color} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: 20 },
});
