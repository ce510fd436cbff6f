import { call, cancel, put } from 'typed-redux-saga';
import { isCoreBankCustomer } from '~/api/queries/users/getRoles';
import { fetchRoles } from '~/api/queries/users/useRoles';
import { AppArea } from '~/app/appStatus/AppArea';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { ExtensionType } from '~/app/extensions/Extension';
import { lookupExtension } from '~/app/extensions/extensionRegistry';
import { stopGlobalActivity } from '~/app/globalActivity/globalActivitySaga';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/app/startup/activityIds';
import { FlowSagaActions } from './FlowSagaActions';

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
