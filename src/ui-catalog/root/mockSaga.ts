import { all, call, put } from 'typed-redux-saga';
import { Locale } from '~/api/types/Locale';
import { initializeApis } from '~/app/bankConnection/initializeApis';
import { ReadyReducerActions } from '~/app/store/readyReducer';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { mockVyxApiRequests } from '~/mocks/backend/apiInterceptor';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import dialogSagas from '~/ui/components/dialog/dialogSagas';
import navigationSaga from '~/ui/navigation5/navigationSaga';

export function* stubDataSaga() {
  yield* put(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  yield* put(LocaleReducerActions.setLocale(Locale.DA_DK));
  const { vyxApi, authApi } = yield* call(initializeApis, dataContextMockDK.api);
  yield* call(mockVyxApiRequests, vyxApi, authApi);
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
