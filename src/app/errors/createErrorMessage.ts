import { call, select } from 'typed-redux-saga';
import { TokenError } from '~/api/auth/TokenError';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { Locale } from '~/api/types/Locale';
import { assertExists } from '~/base/assertExists';
import buildEnvironment from '~/base/config/buildEnvironment';
import { getAppVersionBuild } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { ApiError } from '~/base/errors/errors';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { ErrorCodeType } from '~/content/dataContext/ErrorLabel';
import { localeSelector } from '~/content/locale/localeReducer';
import { getCurrentTrackingSessionId } from '~/content/tracking/trackingSession';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { networkState } from '~/platform/networkState/networkState';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { errorToString } from './describeError';

const logger = createLogger('errorHandlerSaga');

type AlertOptions = {
  title: string;
  message: string;
  icon?: IconN480Name;
  /** For the bank's support. */
  details?: string;
  note?: string;
};

/** A browser couldn't fetch the file of a screen that wasn't opened before. */
const isLoadingError = (error: unknown) =>
  error instanceof Error && error.name === 'AsyncRequireError';

const isNetworkError = (error: unknown) =>
  isLoadingError(error) ||
  error instanceof VyxApiError ||
  error instanceof ApiError ||
  error instanceof TokenError ||
  isHttpError(error);

export function* networkErrorWhileOffline(error: unknown) {
  try {
    const isConnected = yield* call(networkState.isConnected);
    return !isConnected && isNetworkError(error);
  } catch (reason) {
    logger.warn('Unable to read the network state', reason);
    return false;
  }
}

function* getLocaleSafely() {
  try {
    return yield* select(localeSelector.locale);
  } catch {
    logger.warn('Unable to get locale from store, falling back on env locale');
    return buildEnvironment.LOCALE as Locale;
  }
}

const createAlertOptions = (
  { title, message }: Pick<AlertOptions, 'title' | 'message'>,
  details?: string,
  extraNote?: string,
): AlertOptions => ({
  title,
  message,
  details,
  note: [
    ...(extraNote ? [extraNote] : []),
    `Version: ${getAppVersionBuild()} `,
    `Session: ${getCurrentTrackingSessionId()}`,
  ].join('\n'),
});

function* lookupErrorLabel(error: unknown) {
  const labels = yield* select(dataContextSelector.errorLabels);
  const findLabel = (wantedType: ErrorCodeType, wantedCode: string) =>
    labels.find(({ type, code }) => type === wantedType && code === wantedCode);

  if (error instanceof VyxApiError) {
    const label = findLabel(ErrorCodeType.VyxApiErrorCode, error.code);
    return createAlertOptions(assertExists(label, `Error code: ${error.code}`));
  }
  const type = ErrorCodeType.GlobalErrorCode;
  const label = findLabel(type, GlobalErrorCode.UNKNOWN);
  return createAlertOptions(
    assertExists(label, `No error label of type ${type}`),
    errorToString(error),
  );
}

/** What to tell the customer, in the bank's words where it has some for this error. */
export function* createErrorMessage(error: unknown) {
  if (yield* call(networkErrorWhileOffline, error)) {
    const labels = getFallbackErrorLabels(yield* call(getLocaleSafely));
    const offline: AlertOptions = {
      title: labels.genericErrorTitleOffline,
      message: labels.genericErrorMessageOffline,
      icon: 'wifiOff',
    };
    return offline;
  }
  try {
    return yield* call(lookupErrorLabel, error);
  } catch (failure) {
    logger.warn('Failed looking up error label - using generic error message. ', failure);
    const labels = getFallbackErrorLabels(yield* call(getLocaleSafely));
    const reason = failure instanceof Error ? failure.message : String(failure);
    return createAlertOptions(
      { title: labels.genericErrorTitle, message: labels.genericErrorMessage },
      `${errorToString(error)}\n\n${reason}`,
      error instanceof VyxApiError ? error.logId : undefined,
    );
  }
}
