import type { CustodySecurity } from '~/api/types/custody';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SelectedFundsFooter } from '~/ui/scenes/trading/internal/SelectedFundsFooter';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';

type Props = {
  selectedFunds: readonly string[];
  custodyAccountCombinedKey: string;
  custodySecurities?: readonly CustodySecurity[];
  onTradeSuccessful: () => void;
};

/** Trades the ticked funds together. */
export const CustodyBuySellFooter = ({
  selectedFunds,
  custodyAccountCombinedKey,
  custodySecurities = [],
  onTradeSuccessful,
}: Props) => {
  const { labels } = useLabelProvider<'selectFooterBuyButton' | 'selectFooterSellButton'>();
  const { navigateOverlayRequest } = useAppNavigation();

  const trade = (fundTradeMode: FundTradeMode, selectedCustody?: string) => {
    // A fund that is held in two parts is traded once.
    const held = new Map(custodySecurities.map((fund) => [fund.securityCombinedKey, fund]));
    const securities = [...held.values()].filter(({ securityCombinedKey }) =>
      selectedFunds.includes(securityCombinedKey),
    );
    if (securities.length === 0) {
      // Ticked funds can have been sold elsewhere: their rows are gone, and can't be unticked.
      onTradeSuccessful();
      return;
    }
    navigateOverlayRequest(
      SceneProcedures.fundTradeScene({
        fundTradeMode,
        securities,
        ...(selectedCustody && { selectedCustody }),
        onSuccessCallback: onTradeSuccessful,
      }),
    );
  };

  return (
    <SelectedFundsFooter
      numberOfFunds={selectedFunds.length}
      secondaryAction={{
        title: labels.selectFooterBuyButton,
        onPress: () => trade(FundTradeMode.BUY),
      }}
      primaryAction={{
        title: labels.selectFooterSellButton,
        onPress: () => trade(FundTradeMode.SELL, custodyAccountCombinedKey),
      }}
    />
  );
};
