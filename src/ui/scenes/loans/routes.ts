import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneRoutes } from '~/core/navigation/SceneRoute';

export const loansRoutes: SceneRoutes = {
  [SceneType.ACCOUNT_LOAN_DETAILS]: {
    shownAs: 'overlay',
    load: () =>
      import('./loan-account/details/AccountLoanDetailsScene').then(
        (m) => m.AccountLoanDetailsScene,
      ),
  },
  [SceneType.ACCOUNT_LOAN_PAYMENT_PLAN]: {
    shownAs: 'overlay',
    load: () =>
      import('./loan-account/payment-plan/AccountLoanPaymentPlanScene').then(
        (m) => m.AccountLoanPaymentPlanScene,
      ),
  },
  [SceneType.CALCULATE_LOAN_PLAN]: {
    shownAs: 'overlay',
    load: () =>
      import('./loan-account/calculation/CalculateLoanPlanScene').then(
        (m) => m.CalculateLoanPlanScene,
      ),
  },
  [SceneType.CALCULATE_LOAN_PLAN_OPTION]: {
    shownAs: 'overlay',
    load: () =>
      import('./loan-account/calculation/CalculateLoanPlanOptionScene').then(
        (m) => m.CalculateLoanPlanOptionScene,
      ),
  },
  [SceneType.CALCULATE_LOAN_PLAN_RESULT]: {
    shownAs: 'overlay',
    load: () =>
      import('./loan-account/calculation-result/CalculateLoanPlanResultScene').then(
        (m) => m.CalculateLoanPlanResultScene,
      ),
  },
  [SceneType.MORTGAGE_DETAILS]: {
    shownAs: 'sheet',
    load: () =>
      import('./mortgage-details/MortgageDetailsScene').then((m) => m.MortgageDetailsScene),
  },
  [SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY]: {
    shownAs: 'overlay',
    load: () =>
      import('./calculator/entry/TKPrepareCalculationMainEntryScene').then(
        (m) => m.TKPrepareCalculationMainEntryScene,
      ),
  },
  [SceneType.TK_PREPARE_CALCULATION_QUESTION]: {
    shownAs: 'overlay',
    load: () =>
      import('./calculator/questions/TKPrepareCalculationQuestionScene').then(
        (m) => m.TKPrepareCalculationQuestionScene,
      ),
  },
  [SceneType.TK_LOAN_CALCULATION_RESULT]: {
    shownAs: 'overlay',
    load: () =>
      import('./calculator/result/TKLoanCalculationResultScene').then(
        (m) => m.TKLoanCalculationResultScene,
      ),
  },
  [SceneType.TK_LOAN_CALCULATION_UPDATE]: {
    shownAs: 'sheet',
    load: () =>
      import('./calculator/update/TKLoanCalculationUpdateScene').then(
        (m) => m.TKLoanCalculationUpdateScene,
      ),
  },
  [SceneType.TK_COMPARE_SELECT_LOANS]: {
    shownAs: 'sheet',
    load: () =>
      import('./calculator/compare/TKCompareSelectLoansScene').then(
        (m) => m.TKCompareSelectLoansScene,
      ),
  },
  [SceneType.TK_COMPARE_RESULT]: {
    shownAs: 'overlay',
    load: () =>
      import('./calculator/compare/TKCompareResultScene').then((m) => m.TKCompareResultScene),
  },
  [SceneType.TK_TERMS_CONDITIONS]: {
    shownAs: 'sheet',
    load: () =>
      import('./calculator/compare/TKTermsConditionsScene').then((m) => m.TKTermsConditionsScene),
  },
  [SceneType.TK_SHARE_LOAN_CALCULATION]: {
    shownAs: 'sheet',
    load: () =>
      import('./calculator/share/TKShareLoanCalculationScene').then(
        (m) => m.TKShareLoanCalculationScene,
      ),
  },
};
