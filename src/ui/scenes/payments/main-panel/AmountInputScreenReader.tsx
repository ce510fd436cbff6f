import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useIntl } from '~/content/formatting/useIntl';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  amount?: number;
  currencyCode: string;
  headerTitle: string;
  onValueChange: (amount: number) => void;
};

/**
 * An amount has two decimals at most, so a mark before three digits parts thousands: "1.000" is a
 * thousand, "12,50 kr." is 12.5. A text that doesn't begin with a number is 0.
 */
export const readAmountText = (text: string) => {
  const withoutThousands = text.replace(/\s|[.,](?=\d{3}(?!\d))/g, '');
  return Number.parseFloat(withoutThousands.replace(',', '.')) || 0;
};

export const AmountInputScreenReader = ({
  amount = 0,
  currencyCode,
  headerTitle,
  onValueChange,
}: Props) => {
  const { formatCurrency } = useIntl();
  const [text, setText] = useState(amount ? String(amount) : '');
  const { color, shade1 } = colorScheme.commonColors.payment.fg;
  const spokenAmount =
    amount > 0 ? formatCurrency(amount, currencyCode, { showCurrencyDisplay: true }) : currencyCode;
  return (
    <View style={styles.container}>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={`${headerTitle} ${spokenAmount}`}
        keyboardType="numeric"
        value={text}
        onChangeText={(typed) => {
          setText(typed);
          onValueChange(readAmountText(typed));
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
