import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LoanCalculationCategory } from '~/api/types/mortgageLoans';
import { isDefined } from '~/base/helpers/values';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { BoxInputRadio } from '~/ui/components/form/box-inputs/BoxInputRadio';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useFetchLoans } from '../../useFetchLoans';
import type { CalculatorEntryPayload } from '../calculatorPayloads';
import { TKAddress } from '../TKAddress';
import { useCalculatorCloser } from '../TKPrepareCalculationHeaderCloser';
import { TKQuestionDescription } from '../TKQuestionDescription';
import { useCalculateLoanSubmitHandler } from '../useCalculateLoanSubmitHandler';
import { getFirstStep } from './getFirstStep';

type LabelKey =
  | 'questionMainTitle'
  | 'questionMainBody'
  | 'mainQuestionA'
  | 'mainQuestionB'
  | 'mainQuestionC'
  | 'prepareCalculationSubmitButton'
  | 'prepareCalculationNextButton';

const TKPrepareCalculationMainEntry = ({ route }: SceneProps<CalculatorEntryPayload>) => {
  const { mortgageLoanIdList = [] } = route.params.payload ?? {};
  const { labels } = useLabelProvider<LabelKey>();
  const [category, setCategory] = useState<LoanCalculationCategory>();
  useCalculatorCloser(category !== undefined);
  const { navigateRequest } = useAppNavigation();

  const { mortgageLoans } = useFetchLoans();
  const mortgageLoanList = mortgageLoanIdList
    .map((id) => mortgageLoans.find(({ loanId }) => loanId === id))
    .filter(isDefined);
  const [firstLoan] = mortgageLoanList;
  const loanRealProperties = {
    realPropertyAddress: firstLoan?.realPropertyAddress,
    realPropertyValue: firstLoan?.realPropertyValue,
  };
  const calculate = useCalculateLoanSubmitHandler(loanRealProperties, mortgageLoanList);

  const step = category && getFirstStep(category, mortgageLoanIdList, mortgageLoanList.length);
  const isLastStep = step !== undefined && step.questionID === undefined;
  const goOn = () => {
    if (!category || !step) {
      return undefined;
    }
    const { questionID, selectedLoans } = step;
    const loanCalculationFormValues = { selectedLoans, loanCalculationCategory: category };
    if (!questionID) {
      return calculate({ ...loanCalculationFormValues, selectedLoans: selectedLoans ?? [] });
    }
    return navigateRequest(
      SceneProcedures.tkPrepareCalculationQuestionScene({
        mortgageLoanList,
        questionID,
        loanRealProperties,
        loanCalculationFormValues,
      }),
    );
  };

  const choices = [
    [LoanCalculationCategory.REMORTGAGE, labels.mainQuestionA],
    [LoanCalculationCategory.REMORTGAGE_CASH, labels.mainQuestionB],
    [LoanCalculationCategory.SUPPLEMENTARY, labels.mainQuestionC],
  ] as const;
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <ScrollView>
        {firstLoan && <TKAddress realPropertyAddress={firstLoan.realPropertyAddress} />}
        <TKQuestionDescription title={labels.questionMainTitle} text={labels.questionMainBody} />
        {choices.map(([choice, title]) => (
          <BoxInputRadio
            key={choice}
            title={title}
            selected={choice === category}
            onPress={() => setCategory(choice)}
          />
        ))}
      </ScrollView>
      <SceneFooterButton
        title={
          isLastStep ? labels.prepareCalculationSubmitButton : labels.prepareCalculationNextButton
        }
        disabled={!category || !firstLoan}
        onPress={goOn}
      />
    </SceneBackground>
  );
};

/** Asks what kind of new loan the lender should calculate. */
export const TKPrepareCalculationMainEntryScene = sceneConnect(TKPrepareCalculationMainEntry, {
  sceneType: SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY,
});
