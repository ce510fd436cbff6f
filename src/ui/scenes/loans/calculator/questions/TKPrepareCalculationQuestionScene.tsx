import { useLayoutEffect } from 'react';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import type { CalculatorQuestionPayload } from '../calculatorPayloads';
import { useCalculatorCloser } from '../TKPrepareCalculationHeaderCloser';
import { TKQuestionID } from '../TKQuestionID';
import { TKPrepareCalculationQuestionA1 } from './TKPrepareCalculationQuestionA1';
import { TKPrepareCalculationQuestionB1 } from './TKPrepareCalculationQuestionB1';
import { TKPrepareCalculationQuestionB2 } from './TKPrepareCalculationQuestionB2';
import { TKPrepareCalculationQuestionC1 } from './TKPrepareCalculationQuestionC1';

const questions = {
  [TKQuestionID.A1]: TKPrepareCalculationQuestionA1,
  [TKQuestionID.B1]: TKPrepareCalculationQuestionB1,
  [TKQuestionID.B2]: TKPrepareCalculationQuestionB2,
  [TKQuestionID.C1]: TKPrepareCalculationQuestionC1,
};

const HeaderTitleCalculationQuestionScene = () => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY);
  return <HeaderTitle title={labels.sceneTitle} />;
};

const TKPrepareCalculationQuestion = ({
  route,
  navigation,
}: SceneProps<CalculatorQuestionPayload>) => {
  const question = assertExists(route.params.payload);
  const Question = questions[question.questionID];
  useCalculatorCloser(true);
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitleCalculationQuestionScene /> });
  }, [navigation]);
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <Question {...question} />
    </SceneBackground>
  );
};

/** Asks for what a kind of calculation needs. */
export const TKPrepareCalculationQuestionScene = sceneConnect(TKPrepareCalculationQuestion, {
  sceneType: SceneType.TK_PREPARE_CALCULATION_QUESTION,
});
