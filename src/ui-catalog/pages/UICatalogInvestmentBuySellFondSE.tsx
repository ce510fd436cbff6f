import { FundBuyForm } from '~/ui/scenes/trading/funds/FundBuyForm';
import { FundSellForm } from '~/ui/scenes/trading/funds/FundSellForm';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';
import { fundSamples, getSecurityTradeInfoStub } from './trading/fundSamples';
import { TradeModeChoice } from './trading/TradeModeChoice';

const securityTradeInfo = getSecurityTradeInfoStub();

export const UICatalogInvestmentBuySellFondSE = () => (
  <TradeModeChoice<FundTradeMode> sell={FundTradeMode.SELL} buy={FundTradeMode.BUY}>
    {(mode) =>
      mode === FundTradeMode.BUY ? (
        <FundBuyForm securities={fundSamples} securityTradeInfo={securityTradeInfo} />
      ) : (
        <FundSellForm securities={fundSamples} securityTradeInfo={securityTradeInfo} />
      )
    }
  </TradeModeChoice>
);
