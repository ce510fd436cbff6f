import { ScrollView, StyleSheet, View } from 'react-native';
import type { SecurityDetails } from '~/api/types/securities';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { DetailsBody } from '~/ui/components/details/DetailsBody';
import { DetailsHeaderContainer } from '~/ui/components/details/DetailsHeader';
import { DetailsSceneContainer } from '~/ui/components/details/DetailsSceneContainer';
import { useWayOut } from '~/ui/components/headers/useWayOut';
import { SceneFooter } from '~/ui/components/scene/SceneFooter';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TradeButtons } from '~/ui/scenes/investment/internal/TradeButtons';
import { SecurityDetailsSectionInformation } from '~/ui/scenes/investment/security-details/SecurityDetailsSectionInformation';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { TextPercentageDeltaPlain } from '~/ui/scenes/investment/shared/TextPercentageDeltaPlain';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';

const FundHeader = ({ securityName, isin, price, changeToday }: SecurityDetails) => {
  const { labels } = useLabelProvider<'isin' | 'price' | 'delta'>(SceneType.SECURITY_DETAILS);
  const { formatCurrency } = useIntl();
  return (
    <DetailsHeaderContainer backgroundColor={colorScheme.staticColors.white.color}>
      <View style={styles.header}>
        <TextBrand text={securityName} fontSizeName="cat" />
        {isin && <TextPlain text={`${labels.isin}: ${isin}`} fontSize={13} style={styles.isin} />}
        {price && (
          <LabelValueUnitRow
            label={labels.price}
            value={formatCurrency(price.amount, price.currencyCode)}
            unit={price.currencyCode}
          />
        )}
        {changeToday && (
          <LabelValueUnitRow
            label={labels.delta}
            unit="%"
            valueComponent={() => (
              <TextPercentageDeltaPlain
                decimalDescription={changeToday.percentage}
                fontWeight="black"
                showUnit={false}
              />
            )}
          />
        )}
      </View>
    </DetailsHeaderContainer>
  );
};

type Props = {
  securityDetails: SecurityDetails;
  singleItemBuySupport: boolean;
  showSellButton: boolean;
};

export const FundDetailsView = ({
  securityDetails,
  singleItemBuySupport,
  showSellButton,
}: Props) => {
  const { labels } = useLabelProvider<'buyButton' | 'sellButton'>(SceneType.FUND_DETAILS);
  const { navigateGoBack, navigateOverlayRequest } = useAppNavigation();
  const trade = useWayOut((fundTradeMode: FundTradeMode) => {
    navigateGoBack();
    navigateOverlayRequest(
      SceneProcedures.fundTradeScene({ fundTradeMode, securities: [securityDetails] }),
    );
  });
  const sell = { title: labels.sellButton, onPress: () => trade(FundTradeMode.SELL) };
  return (
    <DetailsSceneContainer>
      <ScrollView contentContainerStyle={singleItemBuySupport && styles.aboveFooter}>
        <FundHeader {...securityDetails} />
        <DetailsBody>
          <SecurityDetailsSectionInformation
            securityDetails={securityDetails}
            withBottomBorder={false}
          />
        </DetailsBody>
      </ScrollView>
      {singleItemBuySupport && (
        <SceneFooter>
          <TradeButtons
            sell={showSellButton ? sell : undefined}
            buy={{ title: labels.buyButton, onPress: () => trade(FundTradeMode.BUY) }}
          />
        </SceneFooter>
      )}
    </DetailsSceneContainer>
  );
};

const styles = StyleSheet.create({
  header: { padding: 20 },
  isin: { textAlign: 'center', marginTop: 5, marginBottom: 15 },
  aboveFooter: { paddingBottom: 100 },
});
