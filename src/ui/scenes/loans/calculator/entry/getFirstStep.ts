import { LoanCalculationCategory } from '~/api/types/mortgageLoans';
import { TKQuestionID } from '../TKQuestionID';

type FirstStep = {
  /** Without one, everything is known and the calculation can start. */
  readonly questionID?: TKQuestionID;
  readonly selectedLoans?: readonly string[];
};

/** What follows the choice of a kind of calculation, by the loans that there are on the property. */
export const getFirstStep = (
  category: LoanCalculationCategory,
  mortgageLoanIdList: readonly string[],
  loanCount: number,
): FirstStep => {
  switch (category) {
    case LoanCalculationCategory.REMORTGAGE:
      return mortgageLoanIdList.length === 1
        ? { selectedLoans: mortgageLoanIdList }
        : { questionID: TKQuestionID.A1 };
    case LoanCalculationCategory.REMORTGAGE_CASH:
      return loanCount === 1
        ? { questionID: TKQuestionID.B2, selectedLoans: mortgageLoanIdList }
        : { questionID: TKQuestionID.B1 };
    default:
      return { questionID: TKQuestionID.C1, selectedLoans: [] };
  }
};
