import { call, put, select } from 'typed-redux-saga';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { tarnAccountsQueryOptions } from '~/api/queries/accounts/useTarnAccounts';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LoginReducerActions } from '~/core/login/loginReducer';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';
import { handleApplePaySplashScreenFlow } from '~/ui/scenes/apple-pay-splash/shared/handleApplePaySplashScreenFlow';
import { handleConfirmUserInformationFlow } from '~/ui/scenes/confirm-user-information/shared/handleConfirmUserInformationFlow';
import {
  MarketingOverlayActions,
  MarketingOverlayType,
} from '~/ui/scenes/home/shared/MarketingOverlayActions';
import { runLoginStep } from './runLoginStep';

const fetchTarnAccounts = (holders: readonly TarnAccountHolder[]) => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(tarnAccountsQueryOptions(api, queryClient, holders));
};

function* requestPromotionOverlayScene() {
  if (!(yield* select(dataContextSelector.sceneExists, SceneType.PROMOTION_OVERLAY))) {
    return;
  }
  const { contextModel } = yield* select(
    dataContextSelector.sceneRenderingByType<{ id: string }>,
    SceneType.PROMOTION_OVERLAY,
  );
  yield* put(
    MarketingOverlayActions.showRequest(MarketingOverlayType.SITECORE_PROMOTION, contextModel.id),
  );
}

/** The last part of every login, from the one after the choice of a company to the main area. */
export function* postCompanySelectorFlow() {
  yield* call(runLoginStep, handleConfirmUserInformationFlow);
  yield* call(runLoginStep, handleApplePaySplashScreenFlow);
  yield* call(fetchTarnAccounts, yield* select(companySelectorSelector.selectedTarnAccountHolders));
  yield* put(BackgroundFetchingSagaActions.prefetchInitialDashboardData());
  yield* put(AppStatusActions.changeAreaRequest(AppArea.MAIN));
  yield* call(requestPromotionOverlayScene);
  yield* call(stopGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
  yield* put(FlowSagaActions.loginFlowComplete());
  yield* put(LoginReducerActions.setLoginFlowComplete(true));
  // Heard only after the completed login has been.
  yield* put(BackgroundFetchingSagaActions.startBackgroundPolling());
}
