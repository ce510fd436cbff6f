import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import type { CalculateLoanPlanOptionPayload } from '../LoanAccountPayloads';
import { CalculationOption } from './CalculationOption';
import { ChooseExpirationDateView } from './ChooseExpirationDateView';
import { ChooseSettlementAmount } from './ChooseSettlementAmount';

const CalculateLoanPlanOption = ({ route }: SceneProps<CalculateLoanPlanOptionPayload>) => {
  const { calculationOption, accountLoanDetails } = assertExists(route.params.payload);
  const Choice =
    calculationOption === CalculationOption.SETTLEMENT_AMOUNT
      ? ChooseSettlementAmount
      : ChooseExpirationDateView;
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <Choice accountLoanDetails={accountLoanDetails} />
    </SceneBackground>
  );
};

/** Takes the new settlement amount of a loan, or its new expiry date. */
export const CalculateLoanPlanOptionScene = sceneConnect(CalculateLoanPlanOption, {
  sceneType: SceneType.CALCULATE_LOAN_PLAN_OPTION,
});
