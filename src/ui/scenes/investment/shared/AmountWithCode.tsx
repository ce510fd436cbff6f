import { StyleSheet, View } from 'react-native';
import type { AmountWithCurrency } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = Partial<AmountWithCurrency> & { fontSize?: number };

/** An amount with its currency in capitals behind it. */
export const AmountWithCode = ({ amount, currencyCode, fontSize = 13 }: Props) => {
  const { formatCurrency } = useIntl();
  return (
    <View style={styles.line}>
      <TextPlain
        text={currencyCode && formatCurrency(amount, currencyCode)}
        fontSize={fontSize}
        fontWeight="black"
        numberOfLines={1}
      />
      <TextPlain text={currencyCode} fontSize={fontSize} uppercase style={styles.currency} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  currency: { flexShrink: 0, marginLeft: 4 },
});
