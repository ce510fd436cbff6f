import { memo } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { useGetTarnAccountHolder } from '~/api/queries/accountHolders/useGetTarnAccountHolder';
import type { InvestmentAgreement } from '~/api/types/investmentAgreements';
import { useIntl } from '~/content/formatting/useIntl';
import { AreaChartPlain } from '~/ui/components/charts/AreaChartPlain';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { LoadView } from '~/ui/components/loading/LoadView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { useInvestmentAgreementHistory } from '~/ui/scenes/investment/internal/charts/useInvestmentAgreementHistory';
import { InvestBoxContainer, InvestBoxTypes } from './InvestBoxContainer';
import { InvestBoxFooter } from './InvestBoxFooter';
import { InvestBoxHeader } from './InvestBoxHeader';
import { useInvestBoxLayout } from './useInvestBoxLayout';

const HEADER_HEIGHT = 100;

const DevelopmentThisYear = ({ id }: { id: string }) => {
  const { boxWidth, graphHeight } = useInvestBoxLayout();
  const { history, emptyText, isLoading } = useInvestmentAgreementHistory({
    investmentAgreementId: id,
    timeSpanSelected: TimeSpan.YEAR_TO_DATE,
  });
  const { bg, fg } = colorScheme.commonColors.investment;
  const values = history?.data?.map(({ marketValue }) => marketValue.amount.decimalValue) ?? [];
  const height = graphHeight - HEADER_HEIGHT;
  return (
    <View style={{ height }}>
      <LoadView
        loading={isLoading}
        spinnerType={SpinnerAnimations.SECONDARY_SPINNER}
        size="small"
        colorTheme={fg.theme}
      >
        {values.length > 0 ? (
          <AreaChartPlain
            data={values}
            y={(value) => value}
            width={boxWidth}
            height={height}
            lineColor={fg.shade5}
            areaGradientPatternColor={fg.shade5}
            areaBackgroundColor={bg.color}
            domainMinPaddingRatio={0.2}
          />
        ) : (
          <TextPlain text={emptyText} fontSize={13} color={fg.color} style={styles.noData} />
        )}
      </LoadView>
    </View>
  );
};

type Props = {
  investmentAgreement: InvestmentAgreement;
  onPress: (investmentAgreement: InvestmentAgreement) => void;
  isLoading: boolean;
};

export const InvestmentAgreementInvestBox = memo(
  ({ investmentAgreement, onPress, isLoading }: Props) => {
    const { boxWidth, boxHeight } = useInvestBoxLayout();
    const getAccountHolder = useGetTarnAccountHolder();
    const { formatAccountAndClearingNumber } = useIntl();
    const { id, agreementCombinedKey, account, marketValue } = investmentAgreement;
    const { balanceDisposable, currencyCode } = account?.balance ?? {};
    return (
      <TouchableWithoutFeedback
        accessibilityRole="button"
        disabled={isLoading}
        onPress={() => onPress(investmentAgreement)}
      >
        <View>
          <InvestBoxContainer
            width={boxWidth}
            height={boxHeight}
            type={InvestBoxTypes.INVESTMENT_AGREEMENT}
            isLoading={isLoading}
          >
            <View style={styles.header}>
              <InvestBoxHeader
                holderName={getAccountHolder(agreementCombinedKey)?.name}
                accountName={account?.name ?? ''}
                accountNumber={formatAccountAndClearingNumber(account?.number, account?.clearing)}
              />
            </View>
            <DevelopmentThisYear id={id} />
            <InvestBoxFooter
              marketValue={marketValue}
              balance={{ amount: balanceDisposable, currencyCode }}
            />
          </InvestBoxContainer>
        </View>
      </TouchableWithoutFeedback>
    );
  },
);

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT },
  noData: { marginTop: 45, textAlign: 'center' },
});
