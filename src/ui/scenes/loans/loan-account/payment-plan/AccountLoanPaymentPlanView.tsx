/*
 * Shows a loan's payment plan for one selected year, with a wheel to change the year and a footer
 * with the year's total. A row with a `paymentYear` holds the sums of that year, and one without
 * it is a single payment; the years on offer come from the former. The selected year decides both
 * the listed rows and the footer's sum.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CoreLoanPaymentPlan } from '~/api/types/loans';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { WheelSelectInput } from '~/ui/components/form/wheel-select/WheelSelectInput';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentBox } from './PaymentBox';
import { getRepaymentPlanYears, getShownRows, getYearlySummary } from './repaymentPlan';
import { SummaryFooter } from './SummaryFooter';

type YearProps = {
  years: readonly number[];
  year: number;
  onChange: (year: number) => void;
};

/**
 * The wheel works with strings, so a year goes in as "2028" and is turned back into 2028 on
 * change.
 */
const YearSelector = ({ years, year, onChange }: YearProps) => (
  <WheelSelectInput
    options={years.map((option) => ({ label: String(option), value: String(option) }))}
    value={String(year)}
    onChange={(value) => onChange(Number(value))}
    height={84}
    itemWidth={50}
    cursorWidth={60}
    optionsOffsetY={14}
    colorPair={colorScheme.mutedColors.mute1}
  />
);

/** The payments of a loan, year by year. */
export const AccountLoanPaymentPlanView = ({ plan }: { plan: CoreLoanPaymentPlan }) => {
  const { repaymentPlan } = plan;
  const years = getRepaymentPlanYears(repaymentPlan);
  // Undefined if the plan has no yearly sums; the rows are then all payments by date, and the
  // wheel and the footer are left out.
  const [year, setYear] = useState(years[0]);
  const intl = useIntl();
  const rows = getShownRows(repaymentPlan, year);
  const hasPayments = rows.length > 1 || year === years[0];
  // Names the key because `getYearlySummary` would otherwise return the `depreciationAmount`.
  const sum = year ? getYearlySummary(repaymentPlan, year, 'settlementAmount') : undefined;
  return (
    <View style={styles.fill}>
      {year !== undefined && <YearSelector years={years} year={year} onChange={setYear} />}
      <View style={styles.fill}>
        <List
          // Each year begins at the top.
          key={year}
          data={rows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <PaymentBox row={item} year={hasPayments ? undefined : year} />}
          contentContainerStyle={styles.list}
        />
      </View>
      {year !== undefined && sum && <SummaryFooter year={year} sum={formatMoney(intl, sum)} />}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, list: { paddingVertical: 10 } });
