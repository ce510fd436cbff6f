import { all, call, put } from 'typed-redux-saga';
import { Locale } from '~/api/types/Locale';
import { ReadyReducerActions } from '~/app/store/readyReducer';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import navigationSaga from '~/ui/navigation5/navigationSaga';

export function* stubDataSaga() {
  // With features, each change of page would ask a bank for the customer's roles; there is none.
  const content = { ...dataContextMockDK, features: [] };
  yield* put(SitecoreApiSagaActions.dataContextSuccess(content));
  yield* put(LocaleReducerActions.setLocale(Locale.DA_DK));
  yield* put(ReadyReducerActions.setReady(true));
}

/** Of the app's routines only those that the samples need. */
export function* mockSaga() {
  yield* all([
    call(navigationSaga),
    call(stubDataSaga),
    call(globalActivitySaga),
    call(dialogSagas),
  ]);
}
