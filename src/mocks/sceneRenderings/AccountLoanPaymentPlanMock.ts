/*
 * Holds the column and summary labels for a loan's payment plan, with one object serving four
 * exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The amounts have separate labels for fee, settlement, interest and depreciation, so a changed
 * term here should stay in step with the loan calculation mocks that use the same Danish words.
 */
export const AccountLoanPaymentPlanMockDK: SceneRendering = {
  id: SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
  type: SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
  contextModel: {
    sceneTitle: 'Payment plan',
    summary: 'Oversigt',
    remainingDebtLabel: 'Restgæld',
    feeAmountLabel: 'Gebyr',
    settlementAmountLabel: 'Ydelse',
    interestAmountLabel: 'Rente',
    depreciationAmountLabel: 'Afdrag',
    paymentDate: 'Betalingsdato',
  },
  ...unusedSections,
};
export const AccountLoanPaymentPlanMockFO = AccountLoanPaymentPlanMockDK;
export const AccountLoanPaymentPlanMockNO = AccountLoanPaymentPlanMockDK;
export const AccountLoanPaymentPlanMockSE = AccountLoanPaymentPlanMockDK;
