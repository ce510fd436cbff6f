import { assertIsDefined } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { useCalculateLoanSubmitHandler } from '../useCalculateLoanSubmitHandler';
import { QuestionForm } from './QuestionForm';
import { TKLoanDetailsFormInput } from './TKLoanDetailsFormInput';

type AmountForm = { proceeds?: number; propertyValue?: number };

type Props = CalculatorQuestionPayload & { title: string; text: string };

/** The amounts to calculate with; then the lender calculates. */
export const LoanAmountQuestion = ({
  mortgageLoanList,
  loanRealProperties,
  loanCalculationFormValues,
  title,
  text,
}: Props) => {
  const { realPropertyValue } = loanRealProperties;
  const { labels } = useLabelProvider<'prepareCalculationSubmitButton'>(
    SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
  );
  const calculate = useCalculateLoanSubmitHandler(loanRealProperties, mortgageLoanList);
  const submit = async (amounts: AmountForm) => {
    const { selectedLoans } = loanCalculationFormValues;
    assertIsDefined(selectedLoans, 'Expected loans to be defined');
    await calculate({ ...loanCalculationFormValues, selectedLoans, ...amounts });
  };
  return (
    <QuestionForm<AmountForm>
      loanRealProperties={loanRealProperties}
      title={title}
      text={text}
      buttonTitle={labels.prepareCalculationSubmitButton}
      initialValues={{ propertyValue: realPropertyValue?.amount?.decimalValue }}
      onSubmit={submit}
    >
      <TKLoanDetailsFormInput realPropertyValue={realPropertyValue} />
    </QuestionForm>
  );
};
