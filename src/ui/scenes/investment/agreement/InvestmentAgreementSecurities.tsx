import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isInvestmentAgreementReturnTotal } from '~/api/guards/investmentAgreementReturnGuards';
import { isInvestmentAgreementTotalRow } from '~/api/guards/recordGuards';
import { useInvestmentAgreementReturns } from '~/api/queries/investment/useInvestmentAgreementReturns';
import type {
  InvestmentAgreement,
  InvestmentAgreementSecurity,
} from '~/api/types/investmentAgreements';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { TimeSpanSelect } from '~/ui/components/charts/TimeSpanSelect';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { EmptyListPlaceholderSubtle } from '~/ui/components/placeholders/EmptyListPlaceholderSubtle';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { Ruler } from '~/ui/components/scene/Ruler';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useInvestmentAgreementHistory } from '~/ui/scenes/investment/internal/charts/useInvestmentAgreementHistory';
import { useTimeStampListInvestmentAgreements } from '~/ui/scenes/investment/shared/charts/timeStampLists';
import { FADING_ROWS, FadeInMount } from '~/ui/scenes/investment/shared/FadeInMount';
import { HoldingItem } from '~/ui/scenes/investment/shared/HoldingItem';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { InvestmentAgreementSecurityHeaderBottom } from './InvestmentAgreementSecurityHeaderBottom';
import { InvestmentTabHeader } from './InvestmentTabHeader';
import { LabelCurrencyUnitRow } from './LabelCurrencyUnitRow';

const Development = ({ investmentAgreement }: { investmentAgreement: InvestmentAgreement }) => {
  const [timeSpan, setTimeSpan] = useState<TimeSpan>(TimeSpan.YEAR_TO_DATE);
  const { history, emptyText, isLoading, isFetching } = useInvestmentAgreementHistory({
    investmentAgreementId: investmentAgreement.id,
    timeSpanSelected: timeSpan,
  });
  const timeSpanList = useTimeStampListInvestmentAgreements();
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <InvestmentTabHeader
      graphData={history?.data ?? undefined}
      emptyText={emptyText}
      isLoadingGraph={isLoading}
      renderTimeSpan={() => (
        <TimeSpanSelect
          timeSpanList={timeSpanList}
          value={timeSpan}
          fetching={isFetching}
          color={color}
          activeColor={color}
          onPress={setTimeSpan}
        />
      )}
    >
      <InvestmentAgreementSecurityHeaderBottom investmentAgreement={investmentAgreement} />
    </InvestmentTabHeader>
  );
};

type FooterProps = { investmentAgreementId: string; total?: InvestmentAgreementSecurity };

const Totals = ({ investmentAgreementId, total }: FooterProps) => {
  const { labels } = useLabelProvider<'totalValueLabel' | 'feeUnrealized' | 'feeRealized'>();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const fee = useInvestmentAgreementReturns({ investmentAgreementId }).data?.find(
    isInvestmentAgreementReturnTotal,
  )?.fee;
  return (
    <View style={styles.footer}>
      <LabelValueUnitRow
        label={labels.totalValueLabel}
        value={safelyFormatCurrency(total?.marketValue?.amount, total?.marketValue?.currencyCode)}
        unit={total?.marketValue?.currencyCode}
        color={colorScheme.mutedColors.mute1.fg.color}
      />
      <Ruler style={styles.rule} />
      <LabelCurrencyUnitRow label={labels.feeUnrealized} amountWithCurrency={fee?.unrealized} />
      <LabelCurrencyUnitRow label={labels.feeRealized} amountWithCurrency={fee?.realized} />
    </View>
  );
};

type Props = {
  investmentAgreement: InvestmentAgreement;
  investmentAgreementSecurities?: readonly InvestmentAgreementSecurity[];
  error: unknown;
  isLoading: boolean;
};

/** How an agreement has developed, and what it holds. */
export const InvestmentAgreementSecurities = ({
  investmentAgreement,
  investmentAgreementSecurities,
  error,
  isLoading,
}: Props) => {
  const { labels } = useLabelProvider<
    | 'holdingItemQuantity'
    | 'holdingItemPrice'
    | 'holdingItemDelta'
    | 'holdingItemMarketValue'
    | 'holdingEmptyListTitle'
    | 'holdingEmptyListBody'
  >();
  const { navigateRequest } = useAppNavigation();
  const { id: investmentAgreementId } = investmentAgreement;
  return (
    <List
      data={investmentAgreementSecurities?.filter((row) => !isInvestmentAgreementTotalRow(row))}
      keyExtractor={(_, index) => String(index)}
      scrollEnabled={investmentAgreementSecurities?.length !== 0}
      ListHeaderComponent={
        <View>
          <Development investmentAgreement={investmentAgreement} />
          <View style={styles.spinner}>
            <LoaderSpinner loading={isLoading} />
          </View>
        </View>
      }
      renderItem={({ item, index }) => (
        <FadeInMount enabled={index < FADING_ROWS}>
          <HoldingItem
            logo={<BadgeIcon icon80Name="investment" size="small" />}
            name={item.name}
            quantity={item.quantity}
            price={item.price}
            change={item.changeToday?.percentage}
            marketValue={item.marketValue}
            quantityLabel={labels.holdingItemQuantity}
            priceLabel={labels.holdingItemPrice}
            deltaLabel={labels.holdingItemDelta}
            marketValueLabel={labels.holdingItemMarketValue}
            onPress={() =>
              navigateRequest(
                SceneProcedures.investmentAgreementSecurityDetailsScene({
                  investmentAgreementSecurity: item,
                  investmentAgreementId,
                }),
              )
            }
          />
        </FadeInMount>
      )}
      ListEmptyComponent={
        <View style={isLoading ? styles.loading : styles.empty}>
          {investmentAgreementSecurities && (
            <EmptyListPlaceholderSubtle
              textTitle={labels.holdingEmptyListTitle}
              textBody={labels.holdingEmptyListBody}
            />
          )}
          {!investmentAgreementSecurities && Boolean(error) && (
            <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
          )}
        </View>
      }
      ListFooterComponent={
        <Totals
          investmentAgreementId={investmentAgreementId}
          total={investmentAgreementSecurities?.find(isInvestmentAgreementTotalRow)}
        />
      }
    />
  );
};

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    marginTop: 60,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  loading: { height: 400 },
  empty: { paddingVertical: 40 },
  footer: { paddingHorizontal: 20, paddingTop: 10, paddingBottom: 80 },
  rule: { marginVertical: 6 },
});
