import { securityDetailsStub } from '~/mocks/stubs/investment/securityStubs';
import { SecurityTradeMode } from '~/ui/scenes/trading/shared/SecurityTradeMode';
import { SecurityTradeSample } from './trading/SecurityTradeSample';
import { TradeModeChoice } from './trading/TradeModeChoice';

const securityDetails = securityDetailsStub();

export const UICatalogInvestmentBuySell = () => (
  <TradeModeChoice<SecurityTradeMode> sell={SecurityTradeMode.SELL} buy={SecurityTradeMode.BUY}>
    {(tradeMode) => <SecurityTradeSample securityDetails={securityDetails} tradeMode={tradeMode} />}
  </TradeModeChoice>
);
