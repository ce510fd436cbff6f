import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { TKQuestionID } from '../TKQuestionID';
import { LoanChoiceQuestion } from './LoanChoiceQuestion';

/** Which loans to replace; the next question is how much money the customer wants. */
export const TKPrepareCalculationQuestionB1 = (question: CalculatorQuestionPayload) => {
  const { labels } = useLabelProvider<'prepareCalculationNextButton'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  const { navigatePushRequest } = useAppNavigation();
  const askForAmounts = (selectedLoans: readonly string[]) =>
    navigatePushRequest(
      SceneProcedures.tkPrepareCalculationQuestionScene({
        ...question,
        questionID: TKQuestionID.B2,
        loanCalculationFormValues: { ...question.loanCalculationFormValues, selectedLoans },
      }),
    );
  return (
    <LoanChoiceQuestion
      {...question}
      buttonTitle={labels.prepareCalculationNextButton}
      onChoose={askForAmounts}
    />
  );
};
