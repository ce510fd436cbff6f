import { SecurityTradeType } from '~/api/types/custody';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const CustodyMockDK: SceneRendering = {
  id: SceneType.CUSTODY,
  type: SceneType.CUSTODY,
  contextModel: {
    tabSecurities: 'Værdipapirer',
    tabOrders: 'Ordrer',
    tabTransactions: 'Posteringer',
    securityQuantity: '{{quantity}} stk.',
    securityOrderExpirationDate: 'Udløbsdato',
    securityOrderEmptyListTitle: 'Ingen aktive ordrer',
    securityOrderEmptyListBody: 'Du har ingen aktive ordrer i depotet.',
    securitiesEmptyListTitle: 'Ingen værdipapirer',
    securitiesEmptyListBody: 'Der er ingen værdipapirer at vise.',
    securityTransactionsEmptyListTitle: 'Ingen posteringer',
    securityTransactionsEmptyListBody: 'Der er ingen posteringer at vise.',
    securityItemQuantity: 'Antal',
    securityItemPrice: 'Kurs',
    securityItemDelta: '-/+ %',
    securityItemAmount: 'Belopp',
    securityOrderDate: 'Orderdatum',
    securityItemMarketValue: 'Værdi',
    securityTransactionTypes: labelMapping(['BUY', 'Køb'], ['SELL', 'Sælg']),
    securityTradeTypes: labelMapping(
      [SecurityTradeType.BUY, 'Køb'],
      [SecurityTradeType.SELL, 'Salg'],
      [SecurityTradeType.DEPOSIT, 'Depositum'],
      [SecurityTradeType.POST_VP, 'Post VP'],
      [SecurityTradeType.EXCHANGE_BUY, 'Udveksle køb'],
      [SecurityTradeType.EXCHANGE_SELL, 'Udveksle salg'],
      [SecurityTradeType.DIVIDEND, 'Udbytte'],
      [SecurityTradeType.WITHDRAWAL, 'Hæv'],
      [SecurityTradeType.SETTING_AUTOGIRO, 'Autogiro'],
      [SecurityTradeType.REINV_DIVIDEND, 'Geninvesteret udbytte'],
      [SecurityTradeType.WITHHELD_TAX, 'Tilbageholdt skat'],
    ),
    activeSecurityOrders: 'Aktive ordrer',
    expiredSecurityOrders: 'Udløbne ordrer',
    securityOrderExpired: 'Udløbet',
    contextMenuActionDelete: 'Slet',
    contextMenuActionEdit: 'Redigér',
    contextMenuActionView: 'Se detaljer',
    contextMenuTitle: 'Handlinger',
    showExpiredOrdersButtonLabel: 'Vis udløbne ordrer',
    selectFooterFundsSelected: 'Valgte fonde:',
    selectFooterFundsTotal: '{{count}} stk.',
    selectFooterClearButton: 'Ryd valg',
    selectFooterBuyButton: 'Køb',
    selectFooterSellButton: 'Sælg',
    searchInputPlaceholder: 'Søg fonde',
    searchTransactionPlaceholder: 'Søg depotbevægelser',
    transactionList: 'Depotbevægelser',
    filterChoosePeriodButton: 'Vælg periode',
  },
  ...unusedSections,
};
export const CustodyMockFO = CustodyMockDK;
export const CustodyMockNO = CustodyMockDK;
export const CustodyMockSE = CustodyMockDK;
