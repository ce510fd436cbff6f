import { StyleSheet, View } from 'react-native';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import { useIntl } from '~/content/formatting/useIntl';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** What the transfer takes from the account in all. */
export const FeeEstimate = ({
  response: { feeEstimate },
}: {
  response: ValidateForeignTransferResponse;
}) => {
  const { foreignTotalFeeLabel } = usePaymentLabels();
  const { formatCurrency } = useIntl();
  const { color } = colorScheme.commonColors.payment.fg;
  if (!feeEstimate) {
    return null;
  }
  const { value, currencyCode } = feeEstimate.totalAmountInAccountCurrency;
  return (
    <View style={styles.row}>
      <TextPlain text={foreignTotalFeeLabel} fontSize={14} color={color} />
      <TextPlain
        text={formatCurrency(value, currencyCode, { showCurrencyDisplay: true })}
        fontSize={14}
        fontWeight="black"
        color={color}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 30 },
});
