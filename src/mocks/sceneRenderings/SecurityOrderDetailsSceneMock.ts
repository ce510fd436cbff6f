import { SecurityTradeType, TradeOrderStatus } from '~/api/types/custody';
import { SecurityOrderType, SecurityType } from '~/api/types/securities';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SecurityOrderDetailsSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_ORDER_DETAILS,
  type: SceneType.SECURITY_ORDER_DETAILS,
  contextModel: {
    sceneTitle: 'Detaljer',
    account: 'Konto',
    currency: 'Valuta',
    custodyAccount: 'Depot',
    experationDate: 'Udløbsdato',
    orderNumber: 'Ordrenummer',
    isin: 'ISIN-kode',
    latestPrice: 'Seneste offentlige kurs',
    securityType: 'Type',
    securityTypes: labelMapping(
      [SecurityType.BOND, 'Bond'],
      [SecurityType.FUND, 'Fund'],
      [SecurityType.SHARE, 'Share'],
    ),
    status: 'Status',
    statuses: labelMapping(
      [TradeOrderStatus.ACTIVE, 'Aktiv'],
      [TradeOrderStatus.EXPIRED, 'Udløbet'],
    ),
    limitPrice: 'Limitkurs',
    tradeAmount: 'Samlet beløb',
    quantity: 'Antal',
    tradeType: 'Handelstype',
    tradeTypes: labelMapping([SecurityTradeType.BUY, 'Køb'], [SecurityTradeType.SELL, 'Sælg']),
    tradeOrderType: 'Ordretype',
    tradeOrderTypes: labelMapping(
      [SecurityOrderType.INSTANT, 'Øjeblikkelig'],
      [SecurityOrderType.MARKET, 'Market'],
      [SecurityOrderType.ORDER, 'Ordre'],
      [SecurityOrderType.LIMIT_ORDER, 'Begrænset'],
    ),
    noOrderDetails: 'Ingen detaljer',
  },
  ...unusedSections,
};
export const SecurityOrderDetailsSceneMockFO = SecurityOrderDetailsSceneMockDK;
export const SecurityOrderDetailsSceneMockNO = SecurityOrderDetailsSceneMockDK;
export const SecurityOrderDetailsSceneMockSE = SecurityOrderDetailsSceneMockDK;
