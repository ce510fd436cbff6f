/*
 * Loads the payment plan for the loan in the route payload and hands it to
 * `AccountLoanPaymentPlanView`. An error goes to the handler with the navigate-back configuration.
 * The view mounts only once there is a plan with at least one row, so it can choose its first year
 * from real data.
 */
import { useLayoutEffect } from 'react';
import { useGetCoreLoanPaymentPlan } from '~/api/queries/loans/useGetCoreLoanPaymentPlan';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import type { AccountLoanPaymentPlanPayload } from '../LoanAccountPayloads';
import { AccountLoanPaymentPlanView } from './AccountLoanPaymentPlanView';

const AccountLoanPaymentPlan = ({
  route,
  navigation,
}: SceneProps<AccountLoanPaymentPlanPayload>) => {
  const { data, isLoading, error } = useGetCoreLoanPaymentPlan(route.params.payload, {
    placeholderData: undefined,
  });
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);
  // A layout effect runs before the screen is painted, so the left side of the header doesn't show
  // its default content for a moment first.
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => null });
  }, [navigation]);
  return (
    <SceneBackground navHeaderTop edges={['top']}>
      <LoadView loading={isLoading}>
        {data && data.repaymentPlan.length > 0 && <AccountLoanPaymentPlanView plan={data} />}
      </LoadView>
    </SceneBackground>
  );
};

/** When a loan at the bank is paid off, and with what. */
export const AccountLoanPaymentPlanScene = sceneConnect(AccountLoanPaymentPlan, {
  sceneType: SceneType.ACCOUNT_LOAN_PAYMENT_PLAN,
});
