import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SecurityTransactionDetailsSceneMockDK: SceneRendering = {
  id: SceneType.SECURITY_TRANSACTION_DETAILS,
  type: SceneType.SECURITY_TRANSACTION_DETAILS,
  contextModel: {
    sceneTitle: 'Detaljer',
    brokerage: 'Kurtage',
    custody: 'Depot',
    fees: 'Gebyrer',
    orderNumber: 'Ordrenummer',
    price: 'Kurs',
    orderType: 'Ordretype',
    quantity: 'Antal',
    settlementDate: 'Valørdato',
    totalPrice: 'Samlet beløb',
    tradeDate: 'Handelsdato',
    tradeType: 'Handelstype',
    tradeTypes: labelMapping(['BUY', 'Køb'], ['SELL', 'Salg']),
    noTransactionDetails: 'Ingen detaljer',
  },
  ...unusedSections,
};
export const SecurityTransactionDetailsSceneMockFO = SecurityTransactionDetailsSceneMockDK;
export const SecurityTransactionDetailsSceneMockNO = SecurityTransactionDetailsSceneMockDK;
export const SecurityTransactionDetailsSceneMockSE = SecurityTransactionDetailsSceneMockDK;
