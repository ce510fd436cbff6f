import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { LoanAmountQuestion } from './LoanAmountQuestion';

/** What a new loan that also pays out money is calculated with. */
export const TKPrepareCalculationQuestionB2 = (question: CalculatorQuestionPayload) => {
  const { labels } = useLabelProvider<'questionDetailsTitle' | 'questionDetailsBody'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  return (
    <LoanAmountQuestion
      {...question}
      title={labels.questionDetailsTitle}
      text={labels.questionDetailsBody}
    />
  );
};
