import { call, cancel, put } from 'typed-redux-saga';
import { isCoreBankCustomer } from '~/api/queries/users/getRoles';
import { fetchRoles } from '~/api/queries/users/useRoles';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';

/** Who is no customer of the bank's own ends in an area apart, and the login with it. */
export function* handleNonCustomersFlow() {
  const isCustomer = isCoreBankCustomer(yield* call(fetchRoles));
  if (isCustomer && !lookupExtension(ExtensionType.TreatAllUsersAlike)?.enable) {
    return;
  }
  yield* put(AppStatusActions.changeArea(AppArea.NON_CUSTOMER));
  yield* call(stopGlobalActivity, LOGIN_MAIN_ACTIVITY_ID);
  yield* put(FlowSagaActions.loginFlowComplete());
  // Ends every routine that called this one, but not what they have started beside them.
  yield* cancel();
}
