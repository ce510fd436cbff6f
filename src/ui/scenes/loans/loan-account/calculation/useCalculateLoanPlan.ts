/*
 * Requests a changed payment plan and the loan's present plan, then opens the result scene with
 * both. The two requests run side by side, and the scene opens only if both succeed; the first
 * failure goes to the error dispatcher instead. A global activity spans the whole run, and the
 * outcome is dropped if the scene was closed in the meantime.
 */
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getCalculatePaymentPlanQueryOptions } from '~/api/queries/loans/useCalculatePaymentPlan';
import { getGetCoreLoanPaymentPlanQueryOptions } from '~/api/queries/loans/useGetCoreLoanPaymentPlan';
import type { CalculatePaymentPlanPayload, LoanAccountDetails } from '~/api/types/loans';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';

const ACTIVITY_ID = 'CalculatePlaymentPlanId';

/** Has the bank calculate another plan for a loan, and shows it beside the present one. */
export const useCalculateLoanPlan = (accountLoanDetails: LoanAccountDetails) => {
  const api = useApi();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { navigateRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();
  const { accountCombinedKey } = accountLoanDetails;

  // The account key is left out of `change` because the hook adds it from the loan; callers give
  // only the new date or amount.
  const calculateLoanPlan = async (
    change: Omit<CalculatePaymentPlanPayload, 'accountCombinedKey'>,
  ) => {
    try {
      void startGlobalActivity(ACTIVITY_ID);
      const [calculatedPaymentPlanResponse, coreLoanPaymentPlanResponse] = await Promise.all([
        queryClient.fetchQuery(
          getCalculatePaymentPlanQueryOptions(api, { ...change, accountCombinedKey }),
        ),
        queryClient.fetchQuery(getGetCoreLoanPaymentPlanQueryOptions(api, { accountCombinedKey })),
      ]);
      // Asked after the wait, since the customer may have left while the requests ran; without it
      // the result would open over another scene.
      if (isOpen()) {
        navigateRequest(
          SceneProcedures.calculateLoanPlanResultScene({
            calculatedPaymentPlanResponse,
            coreLoanPaymentPlanResponse,
            accountLoanDetails,
          }),
        );
      }
    } catch (error) {
      if (isOpen()) {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
      }
    } finally {
      // Runs after success, failure and a closed scene alike, so the activity doesn't stay on. The
      // id must match the one it was started with.
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };
  return { calculateLoanPlan };
};
