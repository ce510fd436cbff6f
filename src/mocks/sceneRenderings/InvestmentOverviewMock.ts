/*
 * Supplies the content of the investment overview: custody totals, market statistics, news,
 * calendar, time spans and search. Plain texts sit directly in contextModel, while security groups
 * and market symbols go through labelMapping. Several texts echo those of the scenes reached from
 * here, such as the calendar and general meetings. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The empty-calendar message quotes the button text "Se mere", so changing
 * moreCalendarEventsButtonLabel means changing that message too. The time span texts are Danish
 * short forms: 1U is one week, 1Å one year and ÅTD the year to date. totalAmountOfCustodiesLabel
 * and custodyTotalAmount have the same wording but are separate keys, so an edit to one leaves the
 * other. The mapping keys are plain strings rather than enum members, so the compiler may not
 * catch a misspelt one.
 */
export const InvestmentOverviewMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_OVERVIEW,
  type: SceneType.INVESTMENT_OVERVIEW,
  contextModel: {
    sceneTitle: 'Investeringer',
    custodyAccountBalanceValueLabel: 'Available balance',
    custodyAccountMarketValueLabel: 'Market value',
    custodyAccountChangeLabel: 'Dagens ændring',
    teaserHeader: 'Er investering noget for dig?',
    teaserBody: 'Vi hjælper dig gerne i gang. Skriv til din rådgiver.',
    markedCardTitle: 'Markeder',
    newsCardTitle: 'Nyheder og pressemeddelelser',
    moreNewsButtonLabel: 'Se mere',
    timeSpanSelectYearToDate: 'ÅTD',
    timeSpanSelect1Day: '1D',
    timeSpanSelect1Week: '1U',
    timeSpanSelect1Month: '1M',
    timeSpanSelect6Month: '6M',
    timeSpanSelect1Year: '1Å',
    timeSpanSelect3Years: '3Å',
    timeSpanSelect5Years: '5Å',
    searchInputPlaceholder: 'Søg værdipapirer',
    calendarCardTitle: 'Kalender',
    moreCalendarEventsButtonLabel: 'Se mere',
    noCalendarEventsTitleLabel: 'Ingen aktivitet',
    noCalendarEventsMessageLabel:
      'Der er ingen aktivitet i dag. Tryk på Se mere for at se hele kalenderen.',
    investmentInfoMessage:
      'De vægtede afkast i procent er vejledende. Værdiændringer omfatter kun markeder med realtidskurser, blandt andet Danmark, Sverige og Finland. For investeringsforeninger, der ikke er handlet på den aktuelle børsdag, bruges indre værdi (NAV).',
    totalAmountOfCustodiesLabel: 'Samlet værdi',
    otherOwnersLabel: 'Ejere',
    ownerSingularLabel: 'Ejer',
    marketStatsSelectMarketTitle: 'Vælg marked',
    marketStatsWinnersHeader: 'Vindere',
    marketStatsLosersHeader: 'Tabere',
    marketStatsMostTradedHeader: 'Mest handlede',
    marketStatsNoDataMessage: 'Der er ingen data. Vælg et andet marked.',
    stockExchangeInfo:
      'End-of-day prices of products traded on the London Stock Exchange and on the Bolsa de Italiano are delivered by these exchanges.',
    custodyTotalAmount: 'Samlet værdi',
    openSaxoUniverseButtonTitle: 'Gå til investering',
    openSaxoAccountsButtonTitle: 'Se detaljer',
    totalMarketValueOfCustodiesLabel: 'Samlet markedsværdi',
    instantPriceTitle: 'strakskurser',
    instantPriceShowAllLabel: 'Vis alle',
    disposableLabel: 'Disponibelt',
    latestPrice: 'Seneste kurs',
    noInvestmentAgreementHistoryDataLabel: 'Der er ingen historik endnu',
    buyFundsEntryButton: 'Buy funds',
    generalMeetingsButton: 'Dine generalforsamlinger',
    securityGroupTypes: labelMapping(
      ['bond', 'Obligationer'],
      ['fund', 'Investeringsfonde'],
      ['share', 'Aktier'],
      ['other', 'Andre'],
    ),
    marketSymbols: labelMapping(
      ['OMXCPI', 'Alle danske aktier'],
      ['OMXSPI', 'Alle svenske aktier'],
      ['OMXHPI', 'Alle finske aktier'],
    ),
    securityGroupTypesAllLabel: 'Alle',
    searchCountriesAllLabel: 'Alle lande',
    searchLatestViewedLabel: 'Senest viste',
  },
  ...unusedSections,
};
/**
 * Since this is an alias, the market symbols offered are the same for the four exports.
 */
export const InvestmentOverviewMockFO = InvestmentOverviewMockDK;
export const InvestmentOverviewMockNO = InvestmentOverviewMockDK;
export const InvestmentOverviewMockSE = InvestmentOverviewMockDK;
