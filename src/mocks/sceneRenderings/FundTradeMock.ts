/*
 * Supplies the content for trading funds, covering both buying and selling in one scene. Texts for
 * the two directions sit side by side under separate keys, such as headerBuy and headerSell, so
 * the reader of this object picks by direction. The form fields at the end pair a label with
 * limits built by minValue and maxValue. The four exports are one and the same object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, maxValue, minValue } from '~/mocks/sceneRenderings/kit/formFields';

/**
 * Each limit is stated twice, as a number and inside its message: buyAmount has the bound 100 and
 * a text that also says 100, so change both together. The percentage field has a bound at each
 * end, 0 and 100, while the two amount fields have a lower bound alone; the upper limits for
 * amounts appear here just as slots in the display texts. With minimum "100" and maximum "5000",
 * buyMinMaxAmount reads "Min: 100, Max: 5000".
 */
export const FundTradeMockDK: SceneRendering = {
  id: SceneType.FUND_TRADE,
  type: SceneType.FUND_TRADE,
  contextModel: {
    headerBuy: 'Køb',
    headerSell: 'Sælg',
    submitButtonBuy: 'Køb',
    submitButtonSell: 'Sælg',
    panelCustodyTitle: 'Vælg depot',
    panelCustodyHeaderRowCustody: 'Depot',
    panelCustodyHeaderRowDisposable: 'Disponibelt',
    panelCustodyHeaderRowValue: 'Værdi',
    panelCustodyHeaderRowQuantity: 'Beholdning',
    panelDebitAccountTitle: 'Debet',
    panelDebitAccountHeaderDebitAccount: 'Debetkonto',
    panelDebitAccountHeaderDisposable: 'Disponibelt',
    panelDebitAccountIPAccount: 'Individuellt pensionssparande',
    panelDebitAccountISKAccount: 'Investeringssparkonto',
    panelDebitAccountFundAccount: 'Fondskonto',
    panelDebitAccountBankAccounts: 'Bankkonto',
    panelAmountTitle: 'Beløb',
    panelAmountBuyConfirmationText:
      'Historisk avkastning är ingen garanti för framtida avkastning. Pengar som placeras i fonder kan både öka och minska i värde, och en enda fond innebär högre risk än flera. Banken ansvarar inte för fel i presentationen. Informationen garanterar ingen framtida avkastning och binder varken fondförvaltaren eller banken.',
    panelSellQuantityTitle: 'Sælg',
    panelSellQuantityPercentageInput: 'Procent',
    panelSellQuantityAmountInput: 'Beløb',
    panelSellQuantityConfirmationText:
      'Det uppskattade beloppet bygger på den senaste kursen och kan avvika något från det slutliga beloppet.',
    custodyItemDisposable: 'Disponibelt',
    custodyItemQuantity: 'Beholdning',
    custodyItemQuantityPerItem: 'stk.',
    submitPanel: 'Næste',
    price: 'Kurs',
    approvedTitle: 'Kvittering',
    tradeCompleteMessage: 'Ordren er modtaget',
    swipeApproveButton: 'Godkend',
    buyMinMaxAmount: 'Min: {{minimum}}, Max: {{maximum}}',
    buyInputMinAmount: 'Min: {{minimum}}',
    sellMaximumAmount: 'Maximum sell amount: {{amount}}',
    panelBuyAmountPercentageInput: 'Procent',
    buyAmount: 'Købsbeløb',
    numberOfFunds: '{{numberOfFunds}} fonde',
    totalBuyAmount: 'Total',
    totalValueErrorLabel: '{{totalValue}} over købsbeløbet',
    totalAmountErrorLabel: 'Det totala beloppet överskrider det disponibla beloppet',
    distributeEqualButtonLabel: 'Fordel ligeligt',
    totalSellAmount: 'Samlet salgsbeløb',
    sellAmount: 'Salgsbeløb',
    totalSellValueErrorLabel: '{{totalValue}} over salgsbeløbet',
    blockTradeAlertButtonLabel: 'Gå tilbage',
    blockTradeAlertMessage:
      'En eller flere af de valgte fonde kan ikke sælges fra dette depot. Vælg andre værdipapirer, eller sælg fra et andet depot.',
    blockTradeAlertTitle: 'Ikke tilladt',
    mandatoryFormFields: {
      buyAmount: field('Buy Amount', minValue(100, 'Minimun buy amount is 100 SEK', 1)),
      sellPercentage: field(
        'Sell percentage',
        minValue(0, 'Minimum sell percentage is 0', 1),
        maxValue(100, 'Maximum sell percentage is 100'),
      ),
      sellAmount: field('Sell amount', minValue(0, 'Minimum sell amount is 0', 1)),
    },
  },
};
/**
 * The currency named in the buy message is therefore the same under this name as under the other
 * three.
 */
export const FundTradeMockFO = FundTradeMockDK;
export const FundTradeMockNO = FundTradeMockDK;
export const FundTradeMockSE = FundTradeMockDK;
