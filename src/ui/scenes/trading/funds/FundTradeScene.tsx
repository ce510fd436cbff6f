import { StyleSheet } from 'react-native';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FundTradeMode, type FundTradePayload } from '../shared/FundTradeMode';
import { FundBuyForm } from './FundBuyForm';
import { FundSellForm } from './FundSellForm';
import { useGetSecuritiesTradeInfo } from './useGetSecuritiesTradeInfo';

const FundTrade = ({ route }: SceneProps<FundTradePayload>) => {
  const { fundTradeMode, securities, selectedCustody, onSuccessCallback } = route.params.payload;
  const { data, error } = useGetSecuritiesTradeInfo(securities, fundTradeMode);
  const { country } = useIntl();
  // A later failure takes nobody's half-filled order away.
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  if (country !== Country.SE) {
    return null;
  }
  const { bg, fg } = colorScheme.commonColors.investment;
  const form = { securities, onSuccessCallback };
  return (
    <SceneBackground
      color={bg.color}
      sceneTheme={fg.theme}
      edges={[]}
      testID={SceneType.FUND_TRADE}
    >
      <LoadView loading={!data} colorTheme={fg.theme} style={styles.fill}>
        {data && fundTradeMode === FundTradeMode.BUY && (
          <FundBuyForm {...form} securityTradeInfo={data} />
        )}
        {data && fundTradeMode === FundTradeMode.SELL && (
          <FundSellForm
            {...form}
            securityTradeInfo={data}
            custodyAccountCombinedKey={selectedCustody}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Funds are bought and sold together at Swedish banks. */
export const FundTradeScene = sceneConnect(FundTrade, { sceneType: SceneType.FUND_TRADE });

const styles = StyleSheet.create({ fill: { flex: 1 } });
