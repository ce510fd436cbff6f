import { useLayoutEffect } from 'react';
import { assertExists } from '~/base/assertExists';
import { isIos } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import type { CalculatorResultPayload } from '../calculatorPayloads';
import { useCalculatorCloser } from '../TKPrepareCalculationHeaderCloser';
import { TKLoanCalculationResultView } from './TKLoanCalculationResultView';

const TKLoanCalculationResult = ({ route, navigation }: SceneProps<CalculatorResultPayload>) => {
  useCalculatorCloser(true);
  useLayoutEffect(() => {
    // On Android it would take the swipes of the carousel.
    navigation.setOptions({ gestureEnabled: isIos() });
  }, [navigation]);
  return <TKLoanCalculationResultView {...assertExists(route.params.payload)} />;
};

/** What the lender has calculated. */
export const TKLoanCalculationResultScene = sceneConnect(TKLoanCalculationResult, {
  sceneType: SceneType.TK_LOAN_CALCULATION_RESULT,
});
