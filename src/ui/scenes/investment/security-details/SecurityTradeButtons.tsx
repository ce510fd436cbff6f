import { StyleSheet } from 'react-native';
import type { SecurityDetails } from '~/api/types/securities';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { TradeButtons } from '~/ui/scenes/investment/internal/TradeButtons';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';
import { SecurityTradeMode } from '~/ui/scenes/trading/shared/SecurityTradeMode';

type Props = {
  securityDetails?: SecurityDetails;
  securityCombinedKey: string;
  isin?: string;
  isSEFund: boolean;
  isLoading: boolean;
  buyPermissions: boolean;
  sellPermissions: boolean;
  /** Of the tab bar, which lies over the bottom of the screen. */
  bottom: number;
};

export const SecurityTradeButtons = ({
  securityDetails,
  securityCombinedKey,
  isin,
  isSEFund,
  isLoading,
  buyPermissions,
  sellPermissions,
  bottom,
}: Props) => {
  const { labels } = useLabelProvider<'tradeButtonBuy' | 'tradeButtonSell'>();
  const { navigateOverlayRequest } = useAppNavigation();
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.INVESTMENT_BUY_SELL);
  const isShown = isOffered && Boolean(securityDetails?.isTradable) && !isLoading;
  const trade = (mode: 'BUY' | 'SELL') =>
    navigateOverlayRequest(
      isSEFund && securityDetails
        ? SceneProcedures.fundTradeScene({
            fundTradeMode: FundTradeMode[mode],
            securities: [securityDetails],
          })
        : SceneProcedures.securityTradeScene({
            securityCombinedKey,
            isin,
            securityTradeMode: SecurityTradeMode[mode],
          }),
    );
  return (
    <TransitionFade show={isShown} style={[styles.buttons, { bottom }]}>
      <TradeButtons
        sell={{
          title: labels.tradeButtonSell,
          disabled: !sellPermissions,
          onPress: () => trade('SELL'),
        }}
        buy={{
          title: labels.tradeButtonBuy,
          disabled: !buyPermissions,
          onPress: () => trade('BUY'),
        }}
      />
    </TransitionFade>
  );
};

const styles = StyleSheet.create({
  buttons: { position: 'absolute', left: 15, right: 15, flexDirection: 'row', paddingBottom: 15 },
});
