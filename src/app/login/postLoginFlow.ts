import { call, fork, put, select } from 'typed-redux-saga';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import { NotifyLoginSagaActions } from '~/api/requests/users/notifyLoginSaga';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { setSelectedAccountHoldersSaga } from '~/core/accountHolders/setSelectedAccountHoldersSaga';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import {
  fetchAndStoreUserInformation,
  populateCustomerSettings,
} from '~/core/customerSettings/localCustomerSettingsSaga';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';
import { PUT_AND_CATCH_SUPRESS, putAndCatchError } from '~/core/requests/putAndWait';
import { handleOngoingDueDiligenceFlow } from '~/ui/scenes/due-diligence/shared/handleOngoingDueDiligenceFlow';
import { handleReleaseNotesFlow } from '~/ui/scenes/release-notes/shared/handleReleaseNotesFlow';
import { fetchAndHandleUnsignedTerms } from '~/ui/scenes/terms/shared/fetchAndHandleUnsignedTerms';
import { handleNonCustomersFlow } from './handleNonCustomersFlow';
import { keepPinToOwner } from './keepPinToOwner';
import { postCompanySelectorFlow } from './postCompanySelectorFlow';
import { coverScreen, runLoginStep } from './runLoginStep';

type UserSettingsModel = {
  businessShowReconciliation: boolean;
  privateShowReconciliation: boolean;
};

function* identifyCustomer() {
  const { anonymisedId, customerUniqueKey } = yield* call(fetchUserInformation);
  yield* call(keepPinToOwner, customerUniqueKey);
  yield* put(AppStatusActions.setAnonymisedId(anonymisedId));
  yield* put(AppStatusActions.setCustomerUniqueKey(customerUniqueKey));
}

function* notifyLogin() {
  yield* putAndCatchError(NotifyLoginSagaActions.notifyLogin, {}, PUT_AND_CATCH_SUPRESS);
}

/** The customer's own choices win over the bank's, and the bank's over the app's. */
function* loadCustomerSettings() {
  const { contextModel } = yield* select(
    dataContextSelector.sceneRenderingByType<UserSettingsModel>,
    SceneType.USER_SETTINGS,
  );
  yield* call(populateCustomerSettings, {
    appBuisnessIsReconciliationEnabled: contextModel.businessShowReconciliation,
    appPrivateIsReconciliationEnabled: contextModel.privateShowReconciliation,
  });
}

/** Everything between an accepted login and the main area, one step after the other. */
export function* postLoginFlow() {
  yield* call(coverScreen);
  yield* put(BackgroundFetchingSagaActions.prefetchInitialCustomerData());
  yield* call(identifyCustomer);
  yield* put(TrackingActions.login());
  yield* fork(notifyLogin);
  yield* call(handleNonCustomersFlow);
  yield* call(runLoginStep, handleOngoingDueDiligenceFlow);
  yield* call(runLoginStep, handleReleaseNotesFlow);
  yield* call(fetchAndStoreUserInformation);
  yield* call(runLoginStep, fetchAndHandleUnsignedTerms);
  yield* call(loadCustomerSettings);
  yield* call(runLoginStep, setSelectedAccountHoldersSaga);
  yield* call(postCompanySelectorFlow);
}
