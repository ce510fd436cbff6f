import { StyleSheet, View } from 'react-native';
import type { InvestmentAgreement } from '~/api/types/investmentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';

type Props = { investmentAgreement: InvestmentAgreement };

/** What an agreement is worth, and what it has not invested. */
export const InvestmentAgreementSecurityHeaderBottom = ({
  investmentAgreement: { marketValue, account },
}: Props) => {
  const { labels } = useLabelProvider<
    'custodyAccountMarketValueLabel' | 'custodyAccountBalanceValueLabel'
  >(SceneType.INVESTMENT_OVERVIEW);
  const { formatCurrency } = useIntl();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const { balanceDisposable, currencyCode } = account?.balance ?? {};
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.rows}>
      <LabelValueUnitRow
        label={labels.custodyAccountMarketValueLabel}
        value={safelyFormatCurrency(marketValue?.amount, marketValue?.currencyCode)}
        unit={marketValue?.currencyCode}
        color={color}
      />
      <LabelValueUnitRow
        label={labels.custodyAccountBalanceValueLabel}
        value={formatCurrency(balanceDisposable, currencyCode)}
        unit={currencyCode}
        color={color}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20, paddingTop: 18, paddingBottom: 16 },
});
