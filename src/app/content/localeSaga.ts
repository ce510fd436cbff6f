import { call, put, race, select, take, takeLatest } from 'typed-redux-saga';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { getLanguageCode, type Locale } from '~/api/types/Locale';
import { ApiActions } from '~/app/bankConnection/ApiActions';
import { assertExists } from '~/base/assertExists';
import buildEnvironment from '~/base/config/buildEnvironment';
import { createLogger } from '~/base/createLogger';
import { uuid } from '~/base/helpers/uuid';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import {
  type DataContextFetchConfig,
  isRefreshFailureOf,
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { LocaleSagaActions } from '~/content/locale/LocaleSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { ExtensionType } from '~/core/extensions/Extension';
import { lookupExtension } from '~/core/extensions/extensionRegistry';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';

const logger = createLogger('localeSaga');

const isValidLocale = (text: string): text is Locale => /[a-z]{2}-[A-Z]{2}$/.test(text);

export function* getLocaleFromDeviceStorage() {
  const defaultLocale = assertExists(
    buildEnvironment.LOCALE,
    'Expected a locale to be defined in native config file (.env)',
  ) as Locale;
  const storedLocale = yield* call(readSetting<string>, StorageKey.LOCALE);
  if (storedLocale && isValidLocale(storedLocale)) {
    return storedLocale;
  }
  logger.log('No valid locale stored, using the default', storedLocale, defaultLocale);
  return defaultLocale;
}

/**
 * Returns the next content that arrives, whichever request brought it. Fails only at NORMAL
 * priority: a failure at HIGH asks the customer to try again, and the wait goes on.
 */
export function* setLocaleAndFetchDataContext(config: DataContextFetchConfig & { locale: Locale }) {
  yield* put(LocaleReducerActions.setLocale(config.locale));
  yield* call(storeSecurely, StorageKey.LOCALE, config.locale);
  const request = SitecoreApiSagaActions.fetchDataContext(config);
  yield* put(request);
  const { success, failure } = yield* race({
    success: take<ReturnType<typeof SitecoreApiSagaActions.dataContextSuccess>>(
      SitecoreApiSagaActions.DATA_CONTEXT_SUCCESS,
    ),
    failure: take(isRefreshFailureOf(request)),
  });
  if (!success) {
    throw failure?.error;
  }
  return success.context;
}

/** Tells the build's extension, if it has one, which language is in force. */
export function* runEventsExtensionLocaleChange() {
  const extension = lookupExtension(ExtensionType.Events);
  if (extension?.onLocaleChange) {
    yield* call(extension.onLocaleChange, yield* select(dataContextSelector.i18n));
  }
}

/** The bank's own words come in the language that they were asked for in, and no cache knows it. */
function* forgetAnswersInOldLanguage() {
  yield* put(ApiActions.clearCache());
  void queryClient.invalidateQueries();
}

function* changeLanguage(locale: Locale) {
  const api = assertExists(VyxApiProvider.api, 'Expected VyxApi to be available');
  // An id of its own: a newer choice can cancel this one before the overlay has faded in.
  const activityId = uuid();
  try {
    yield* call(startGlobalActivity, activityId);
    // After a logout nobody can answer the error dialog any more, and the login needs the screen.
    yield* race([
      call(setLocaleAndFetchDataContext, { locale, priority: SitecoreFetchingPriority.HIGH }),
      take([FlowSagaActions.LOGOUT, FlowSagaActions.REDIRECT_TO_BIOMETRIC_LOGON]),
    ]);
  } finally {
    yield* call(stopGlobalActivity, activityId);
  }
  yield* call(runEventsExtensionLocaleChange);
  api.setLanguage(getLanguageCode(locale));
  yield* call(forgetAnswersInOldLanguage);
}

function* selectLocale({ locale }: ReturnType<typeof LocaleSagaActions.selectLocale>) {
  try {
    yield* call(changeLanguage, locale);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error));
  }
}

export default function* localeSaga() {
  yield* takeLatest(LocaleSagaActions.SELECT_LOCALE, selectLocale);
}
