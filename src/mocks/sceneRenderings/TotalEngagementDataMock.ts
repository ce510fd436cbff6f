import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const TotalEngagementDataMockDK: SceneRendering = {
  id: SceneType.TOTAL_ENGAGEMENT_DATA,
  type: SceneType.TOTAL_ENGAGEMENT_DATA,
  contextModel: {
    summaryHeadLineText: 'Oversigt',
    totalAnnualPremiumText: 'Samlet årlig præmie',
    noCardDataFoundText: 'Der er ingen kort',
    noInsurancePolicieDataFoundText: 'Der er ingen forsikringer',
    noLifeInsuranceDataFoundText: 'Der er ingen livsforsikringer',
    noLoanDataFoundText: 'Der er ingen lån',
    noMortgageDataFoundText: 'Der er ingen boliglån',
    noSecurityDataFoundText: 'Der er ingen værdipapirer',
    cardDataProductNameLabel: 'Produkt',
    cardDataCardNumberLabel: 'Kortnummer',
    cardDataValidToLabel: 'Gyldig til',
    cardDataCardLimitLabel: 'Kortgrense',
    loanDataLoanIdLabel: 'Avtale',
    loanDataBalanceLabel: 'Saldo',
    loanDataDueDateLabel: 'Forfallsdato',
    loanDataDueAmountLabel: 'Forfallsbeløp',
    loanDataSettlementsRemainingLabel: 'Gjenstående terminer',
    lifeInsuranceProductNameLabel: 'Produkt',
    lifeInsuranceInsuranceNumberLabel: 'Forsikringsnummer',
    lifeInsuranceDeathBenefitLabel: 'Dødsfallsdekning',
    lifeInsuranceValidFromLabel: 'Gyldig fra',
    lifeInsuranceAnnualPremiumLabel: 'Årlig premie',
    insurancePolicieProductNameLabel: 'Produkt',
    insurancePolicieInsuranceNumberLabel: 'Forsikringsnummer',
    insurancePolicieValidFromLabel: 'Gyldig fra',
    insurancePolicieValidToLabel: 'Gyldig til',
    insurancePolicieAnnualPremiumLabel: 'Årlig premie',
    mortgageAccountNumberLabel: 'Kontonummer',
    mortgageInterestLabel: 'Rente',
    mortgageBalanceLabel: 'Saldo',
    mortgageNextDueDateLabel: 'Neste forfallsdato',
    mortgagePaymentAmountLabel: 'Terminbeløp',
    mortgageLoanTypeLabel: 'Lånetype',
    mortgageInterestTypeLabel: 'Rentetype',
    securityEngagementTypeLabel: 'Beholdning',
    securityBalanceDateLabel: 'Dato for VPS-beholdning',
    securityBalanceLabel: 'Samlet markedsverdi',
  },
};
export const TotalEngagementDataMockFO = TotalEngagementDataMockDK;
export const TotalEngagementDataMockNO = TotalEngagementDataMockDK;
export const TotalEngagementDataMockSE = TotalEngagementDataMockDK;
