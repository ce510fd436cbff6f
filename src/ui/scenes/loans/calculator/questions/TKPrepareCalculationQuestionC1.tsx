import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { LoanAmountQuestion } from './LoanAmountQuestion';

/** What a loan beside the existing ones is calculated with. */
export const TKPrepareCalculationQuestionC1 = (question: CalculatorQuestionPayload) => {
  const { labels } = useLabelProvider<
    'questionSupplementaryLoanTitle' | 'questionSupplementaryLoanBody'
  >(SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY);
  return (
    <LoanAmountQuestion
      {...question}
      title={labels.questionSupplementaryLoanTitle}
      text={labels.questionSupplementaryLoanBody}
    />
  );
};
