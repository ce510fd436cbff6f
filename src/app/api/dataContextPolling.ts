import { call, delay, put, select } from 'typed-redux-saga';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { createLogger } from '~/app/createLogger';
import { SitecoreFetchingPriority } from '~/content/client/SitecoreApiSagaActions';
import { fetchDataContextWithCurrentLocale } from '~/content/client/sitecoreApiSaga';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';

const logger = createLogger('backgroundFetchingSaga');

const shortestInterval = 30_000;

/** Keeps texts, settings and notifications of the bank up to date while a customer is logged in. */
export function* dataContextPolling() {
  const { dataContextPollingIntervalMs } = yield* select(dataContextSelector.api);
  const interval = Math.max(shortestInterval, dataContextPollingIntervalMs ?? 0);
  while (true) {
    try {
      yield* call(fetchDataContextWithCurrentLocale, { priority: SitecoreFetchingPriority.NORMAL });
      yield* put(AppStatusActions.setContextModelFetchedAfterLogin(true));
    } catch (error) {
      logger.warn('Unable to refresh the data context', error);
    }
    yield* delay(interval);
  }
}
