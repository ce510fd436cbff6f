import { useState } from 'react';
import type { NewMortgageLoan } from '~/api/types/mortgageLoans';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { CompareResultPayload, LoanPair } from '../calculatorPayloads';

/** The two loans side by side; either can be exchanged or calculated anew. */
export const useComparedLoans = ({
  loansToCompare,
  newLoans,
}: Pick<CompareResultPayload, 'loansToCompare' | 'newLoans'>) => {
  const [loans, setLoans] = useState(loansToCompare);
  const { navigateRequest } = useAppNavigation();
  const replace = (column: 0 | 1) => (loan: NewMortgageLoan) =>
    setLoans(([left, right]): LoanPair => (column === 0 ? [loan, right] : [left, loan]));

  const chooseOther = (column: 0 | 1) => {
    const selectedLoan = loans[column];
    navigateRequest(
      MutedSceneProcedures.tkCompareSelectLoansScene({
        selectedLoan,
        comparableLoans: newLoans.filter(
          ({ calculationId }) => calculationId !== selectedLoan.calculationId,
        ),
        onComplete: ([, chosenLoan]) => replace(column)(chosenLoan),
      }),
    );
  };
  const update = (column: 0 | 1) =>
    navigateRequest(
      MutedSceneProcedures.tkLoanCalculationUpdateScene({
        loan: loans[column],
        onComplete: replace(column),
      }),
    );
  return { loans, chooseOther, update };
};
