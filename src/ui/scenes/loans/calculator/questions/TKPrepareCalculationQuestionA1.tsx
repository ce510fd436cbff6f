import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { useCalculateLoanSubmitHandler } from '../useCalculateLoanSubmitHandler';
import { LoanChoiceQuestion } from './LoanChoiceQuestion';

/** Which loans to replace; then the lender calculates. */
export const TKPrepareCalculationQuestionA1 = (question: CalculatorQuestionPayload) => {
  const { loanRealProperties, mortgageLoanList, loanCalculationFormValues } = question;
  const { labels } = useLabelProvider<'prepareCalculationSubmitButton'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  const calculate = useCalculateLoanSubmitHandler(loanRealProperties, mortgageLoanList);
  return (
    <LoanChoiceQuestion
      {...question}
      buttonTitle={labels.prepareCalculationSubmitButton}
      onChoose={(selectedLoans) => calculate({ ...loanCalculationFormValues, selectedLoans })}
    />
  );
};
