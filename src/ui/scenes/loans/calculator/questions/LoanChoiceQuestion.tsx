import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { loanChoiceFormInitialValues, pickLoanKeys } from './loanChoiceForm';
import { QuestionForm } from './QuestionForm';
import { TKLoanListFormSwitches } from './TKLoanListFormSwitches';

type Props = CalculatorQuestionPayload & {
  buttonTitle: string;
  /** Told the ids of the chosen loans. */
  onChoose: (selectedLoans: readonly string[]) => unknown;
};

/** Which of the loans on the property the new one replaces. */
export const LoanChoiceQuestion = ({
  mortgageLoanList,
  loanRealProperties,
  buttonTitle,
  onChoose,
}: Props) => {
  const { labels } = useLabelProvider<'questionChoiceOfLoanTitle' | 'questionChoiceOfLoanBody'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  return (
    <QuestionForm
      loanRealProperties={loanRealProperties}
      title={labels.questionChoiceOfLoanTitle}
      text={labels.questionChoiceOfLoanBody}
      buttonTitle={buttonTitle}
      initialValues={loanChoiceFormInitialValues(mortgageLoanList)}
      isComplete={(choice) => pickLoanKeys(mortgageLoanList, choice).length > 0}
      onSubmit={(choice) => onChoose(pickLoanKeys(mortgageLoanList, choice))}
    >
      <TKLoanListFormSwitches mortgageLoanList={mortgageLoanList} />
    </QuestionForm>
  );
};
