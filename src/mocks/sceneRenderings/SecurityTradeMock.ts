import { SecurityOrderType } from '~/api/types/securities';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, matches, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Required');
const isNumber = matches('^(?=.*[1-9])d*.?d+$', 'Kun tal er tilladt');
const mandatoryFormFields = {
  custodyAccountCombinedKey: field('Depot', mandatory),
  expiryDate: field('Udløbsdato'),
  limit: field('Limit', mandatory, isNumber),
  nominal: field('Nominel', mandatory),
  orderType: {
    ...field('Ordretype', mandatory),
    options: [
      { label: 'Marked med limit', value: SecurityOrderType.MARKET },
      { label: 'Limitordre', value: SecurityOrderType.LIMIT_ORDER },
      { label: 'Ordre', value: SecurityOrderType.ORDER },
      { label: 'Instant', value: SecurityOrderType.INSTANT },
    ],
  },
  orderVariation: {
    ...field('Handelsform', mandatory),
    options: [
      { label: 'Antal', value: 'quantity' },
      { label: 'Beløb', value: 'value' },
      { label: 'Nominel', value: 'nominal' },
    ],
  },
  quantity: field('Antal', mandatory, isNumber),
  value: field('Beløb', mandatory, isNumber),
};

export const SecurityTradeMockDK: SceneRendering = {
  id: SceneType.SECURITY_TRADE,
  type: SceneType.SECURITY_TRADE,
  contextModel: {
    headerBuy: 'Køb',
    headerSell: 'Sælg',
    submitButtonBuy: 'Køb',
    submitButtonSell: 'Sælg',
    panelTitleCustody: 'Vælg depot',
    custodyAccount: 'Depot',
    disposable: 'Disponibelt',
    accountNumber: 'Depotnummer',
    quantity: 'Beholdning',
    quantityPerItem: 'stk.',
    submitPanel: 'Næste',
    instantOrderInfoText: 'Ekskl. handelsomkostninger',
    limitOrderInfoText: 'Orders, including limit order',
    marketOrderInfoText: 'Automatisk ordreafvikling på NASDAQ OMX eller en anden markedsplads',
    orderOrderInfoText: 'Orders, including limit order',
    buyMinMaxQuantity: 'Minimum: {{minimum}}, Maximum: {{maximum}}',
    buyMinMaxValue: 'Min: {{minimum}}, Max: {{maximum}}',
    estimatedQuantity: 'Estimeret antal stk.',
    estimatedValue: 'Estimeret beløb',
    securitiesAvailableInAccount: 'Tilgængelig: {{amount}}',
    price: 'Kurs',
    approvedTitle: 'Kvittering',
    tradeCompleteMessage: 'Ordren er modtaget',
    swipeApproveButton: 'Godkend',
    estimatedTradingValueText: 'Estimeret beløb',
    estimatedTradingCostText: 'Estimeret kurtage',
    estimatedTotalTradeText: 'Estimeret samlet beløb',
    mandatoryFormFields,
  },
  ...unusedSections,
};
export const SecurityTradeMockFO = SecurityTradeMockDK;
export const SecurityTradeMockNO = SecurityTradeMockDK;

export const SecurityTradeMockSE: SceneRendering = {
  ...SecurityTradeMockDK,
  contextModel: {
    ...SecurityTradeMockDK.contextModel,
    mandatoryFormFields: { ...mandatoryFormFields, expiryDate: field('Expiry date', mandatory) },
  },
};
