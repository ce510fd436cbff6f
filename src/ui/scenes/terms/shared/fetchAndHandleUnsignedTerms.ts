import { call, cancel, put, take } from 'typed-redux-saga';
import { fetchTerms } from '~/api/queries/terms/useTerms';
import { type Term, TermStatus } from '~/api/types/terms';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { BankTermsPayload } from './BankTermsPayload';
import { BannkTermsActions } from './BannkTermsActions';

/** Every status but one means that the customer still has to accept. */
const isUnsigned = ({ isMandatory, status }: Term) => isMandatory && status !== TermStatus.ACCEPTED;

function* listTerms() {
  try {
    return yield* call(fetchTerms);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error));
    throw error;
  }
}

function* askForConsent(activityId: ActivityId) {
  const terms = (yield* call(listTerms)).filter(isUnsigned);
  if (terms.length === 0) {
    return;
  }
  yield* call(stopGlobalActivity, activityId);
  const payload: BankTermsPayload = { terms, termsIndex: 0 };
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.bankTermsScene(payload)));
  yield* take(BannkTermsActions.ACCEPT_TERMS_SUCCESS);
}

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* fetchAndHandleUnsignedTerms(activityId: ActivityId) {
  if (!(yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.TERMS))) {
    return;
  }
  try {
    yield* call(askForConsent, activityId);
  } catch {
    // The error is reported. Its dialog leads to a new login, so this one ends here.
    yield* cancel();
  }
}
