import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { formatWithTypedDecimals } from '~/content/formatting/formatCurrency';
import { readTypedAmount } from '~/content/formatting/readTypedAmount';
import { useIntl } from '~/content/formatting/useIntl';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  amount?: number;
  currencyCode: string;
  headerTitle: string;
  onValueChange: (amount: number) => void;
};

/** That of the phone's region, whichever language the app has. */
const getKeyboardSeparator = () => new Intl.NumberFormat().format(0.5).charAt(1);

export const AmountInputScreenReader = ({
  amount = 0,
  currencyCode,
  headerTitle,
  onValueChange,
}: Props) => {
  const { formatCurrency, numberSeparators } = useIntl();
  const { decimalSeparator } = numberSeparators();
  const [text, setText] = useState(amount ? String(amount).replace('.', decimalSeparator) : '');
  const { color, shade1 } = colorScheme.commonColors.payment.fg;
  const spokenAmount =
    amount > 0
      ? formatCurrency(
          amount,
          currencyCode,
          formatWithTypedDecimals(amount, { showCurrencyDisplay: true }),
        )
      : currencyCode;
  return (
    <View style={styles.container}>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={`${headerTitle} ${spokenAmount}`}
        keyboardType="numeric"
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onValueChange(readTypedAmount(typed, decimalSeparator, getKeyboardSeparator()) ?? 0);
        }}
        style={[styles.field, { color, borderColor: shade1 }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch', paddingHorizontal: 40 },
  field: { height: 50, fontSize: 24, textAlign: 'center', borderBottomWidth: 1, marginBottom: 20 },
});
