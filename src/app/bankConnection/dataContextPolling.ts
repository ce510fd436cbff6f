import { call, delay, put, select } from 'typed-redux-saga';
import { fetchDataContextWithCurrentLocale } from '~/app/content/sitecoreApiSaga';
import { createLogger } from '~/base/createLogger';
import { SitecoreFetchingPriority } from '~/content/client/SitecoreApiSagaActions';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';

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
