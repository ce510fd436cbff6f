/*
 * Draws one row of a payment plan as a box of label and value pairs. The top line holds the date
 * or year beside the remaining debt; below the ruler come the depreciation and settlement amounts,
 * then the interest and the fee. `PaymentBox` picks the labels and formats the values, and
 * `BoxRow` only places two finished pairs side by side.
 */
import { StyleSheet, View } from 'react-native';
import type { CoreLoanPaymentPlanRow } from '~/api/types/loans';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxSingle } from '~/ui/components/form/box-inputs/Box';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';

type LabelKey =
  | 'paymentDate'
  | 'summary'
  | 'remainingDebtLabel'
  | 'depreciationAmountLabel'
  | 'settlementAmountLabel'
  | 'interestAmountLabel'
  | 'feeAmountLabel';

/**
 * A tuple, so that a pair can be written inline and unpacked by position.
 */
type Value = readonly [label: string, text: string];

/**
 * The label is also the React key, so the two labels of a line must differ. The first pair stands
 * at the left edge, and the second is aligned to the right.
 */
const BoxRow = ({ left, right }: { left: Value; right: Value }) => (
  <View style={styles.row}>
    {[left, right].map(([label, text], index) => (
      <View key={label} style={index === 0 ? styles.left : styles.right}>
        <TextPlain text={label} fontSize={12} />
        <TextPlain text={text} fontSize={13} fontWeight="bold" />
      </View>
    ))}
  </View>
);

type Props = {
  row: CoreLoanPaymentPlanRow;
  /** For the sums of a year, in place of a date. */
  year?: number;
};

/** One payment of a plan, or the sums of a year. */
export const PaymentBox = ({ row, year }: Props) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.ACCOUNT_LOAN_PAYMENT_PLAN);
  const intl = useIntl();
  // A given year wins over the payment date: with 2028 the pair is the summary label and "2028",
  // and the row's own date isn't read.
  const when: Value = year
    ? [labels.summary, String(year)]
    : [labels.paymentDate, intl.formatShortDate(row.paymentDate)];
  return (
    <BoxSingle containerStyle={styles.box}>
      <BoxRow
        left={when}
        right={[labels.remainingDebtLabel, formatMoney(intl, row.remainingDebt)]}
      />
      <Ruler />
      <BoxRow
        left={[labels.depreciationAmountLabel, formatMoney(intl, row.depreciationAmount)]}
        right={[labels.settlementAmountLabel, formatMoney(intl, row.settlementAmount)]}
      />
      <BoxRow
        left={[labels.interestAmountLabel, formatMoney(intl, row.interestAmount)]}
        right={[labels.feeAmountLabel, formatMoney(intl, row.feeAmount)]}
      />
    </BoxSingle>
  );
};

const styles = StyleSheet.create({
  box: { gap: 14, paddingVertical: 18, paddingHorizontal: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  left: { gap: 2 },
  right: { alignItems: 'flex-end', gap: 2 },
});
