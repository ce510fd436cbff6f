import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { InvestmentTotals } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { DescriptionRows } from '~/ui/components/description/DescriptionRows';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { useListInvestmentTotalsWithRefetchLogic } from '~/ui/scenes/investment/internal/useListInvestmentTotalsWithRefetchLogic';

/** One row for each currency in which an owner has something. */
const listOwnerValues = ({ summaryByPrimaryOwner }: InvestmentTotals) =>
  (summaryByPrimaryOwner ?? []).flatMap(
    ({ primaryOwnerIdentifier, primaryOwnerName, marketValues }) =>
      (marketValues ?? []).map((marketValue) => ({
        id: `${primaryOwnerIdentifier} ${marketValue.currencyCode}`,
        primaryOwnerName,
        marketValue,
      })),
  );

const InvestmentSummary = () => {
  const { labels } = useLabelProvider<'headerTitle' | 'infoText'>();
  const intl = useIntl();
  const agreementCombinedKeys = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isLoading } = useListInvestmentTotalsWithRefetchLogic({ agreementCombinedKeys });
  const rows = data ? listOwnerValues(data) : [];
  return (
    <HubSpokeContainer>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.total}>
            <BadgeIcon icon80Name="investment" />
            <TextPlain text={labels.headerTitle} style={styles.header} />
            <TextBrand
              text={formatMoney(intl, data?.summary?.marketValues?.[0])}
              fontSizeName="lion"
              numberOfLines={1}
              adjustsFontSizeToFit
            />
          </View>
          <Ruler />
          <DescriptionRows
            details={rows.map(({ primaryOwnerName, marketValue }) => ({
              term: primaryOwnerName,
              detail: formatMoney(intl, marketValue),
            }))}
          />
          <InfoTextNote text={labels.infoText} style={styles.note} />
        </ScrollView>
      </LoadView>
    </HubSpokeContainer>
  );
};

/** What all investments are worth, by owner. */
export const InvestmentSummaryScene = sceneConnect(InvestmentSummary, {
  sceneType: SceneType.INVESTMENT_SUMMARY,
});

const styles = StyleSheet.create({
  content: { padding: 20 },
  note: { marginTop: 25 },
  total: { alignItems: 'center', marginBottom: 25 },
  header: { marginTop: 15, marginBottom: 5, textAlign: 'center' },
});
