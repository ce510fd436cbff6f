/*
 * Holds the texts for a security within an investment agreement: its development, returns,
 * dividends and profit or loss, shared by the four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The return has two labels, one for the percentage and one for the amount; the amount's label
 * names no currency. The text for missing history asks the user to pick another time span.
 */
export const InvestmentAgreementSecurityDetailsMockDK: SceneRendering = {
  id: SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
  type: SceneType.INVESTMENT_AGREEMENT_SECURITY_DETAILS,
  contextModel: {
    headerDevelopment: 'Udvikling',
    headerReturns: 'Afkast i år',
    price: 'Kurs',
    dividends: 'Udbytte',
    unrealizedProfitLoss: 'Urealiseret kursgevinst/-tab',
    realizedProfitLoss: 'Realiseret kursgevinst/-tab',
    profitPercentage: 'Afkast i procent',
    profitCurrency: 'Afkast',
    noHistoryData: 'Ingen data fundet. Vælg et andet tidsinterval.',
  },
  ...unusedSections,
};
export const InvestmentAgreementSecurityDetailsMockFO = InvestmentAgreementSecurityDetailsMockDK;
export const InvestmentAgreementSecurityDetailsMockNO = InvestmentAgreementSecurityDetailsMockDK;
export const InvestmentAgreementSecurityDetailsMockSE = InvestmentAgreementSecurityDetailsMockDK;
