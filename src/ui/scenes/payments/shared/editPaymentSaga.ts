import { call, put, takeLatest } from 'typed-redux-saga';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { createEditPayload } from '../edit-payment/createEditPayload';
import { EDIT_PAYMENT_ACTIVITY_ID, EditPaymentSagaActions } from './EditPaymentSagaActions';

const { EDIT_PAYMENT } = EditPaymentSagaActions;
const { LOGOUT, LOGOUT_AND_REQUIRE_NATIONAL_SCHEME } = FlowSagaActions;

type Request = ReturnType<
  | typeof EditPaymentSagaActions.editPayment
  | typeof FlowSagaActions.logout
  | typeof FlowSagaActions.logoutAndRequireNationalScheme
>;

function* openPayment(request: Request) {
  if (request.type !== EDIT_PAYMENT) {
    return;
  }
  try {
    const payload = yield* call(createEditPayload, request.details);
    if (payload) {
      yield* put(
        AppNavigationActions.navigateOverlayRequest(SceneProcedures.paymentV2Scene(payload)),
      );
    }
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG));
  } finally {
    yield* call(stopGlobalActivity, EDIT_PAYMENT_ACTIVITY_ID);
  }
}

/** Only the latest request opens a payment, and none after a logout. */
export default function* editPaymentSaga() {
  yield* takeLatest([EDIT_PAYMENT, LOGOUT, LOGOUT_AND_REQUIRE_NATIONAL_SCHEME], openPayment);
}
