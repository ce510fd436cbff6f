import { CancelledError } from '@tanstack/react-query';
import type { Action } from 'redux';
import type { Task } from 'redux-saga';
import { all, call, cancel, fork, put, select, take } from 'typed-redux-saga';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { TokenError } from '~/api/auth/TokenError';
import { SessionEndedError } from '~/api/client/customerSession';
import { isOutage } from '~/api/errors/isOutage';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { ApiSagaActions } from '~/api/requests/ApiSagaActions';
import type { RootState } from '~/app/store/rootReducer';
import { createLogger } from '~/base/createLogger';
import { SharedAppErrorCode } from '~/base/errors/errors';
import { isObjectWithProperty } from '~/base/helpers/values';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { ExternalService } from '~/core/appStatus/ExternalService';
import { type ErrorConfig, ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import {
  getWeight,
  leadsOn,
  resolveErrorConfig,
  SUPPRESS_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import { networkErrorWhileOffline } from './createErrorMessage';
import { trackAndAlertError } from './trackAndAlertError';

const logger = createLogger('errorHandlerSaga');

type Report = { error: unknown; config?: ErrorConfig };

const isRenewalFailure = (error: unknown) =>
  error instanceof TokenError ||
  (error instanceof VyxApiError && error.code === VyxApiErrorCode.ACCESS_TOKEN_RENEWAL_FAILED);

const selectLabelOfCode = (state: RootState, wantedCode: string) =>
  state.dataContext?.context.labels.errors.find(({ code }) => code === wantedCode);

function* handleThrownErrors({ error, config }: Report) {
  const isOffline = yield* call(networkErrorWhileOffline, error);
  // In an outage the tokens may still be good: whoever fills in a form can go on with it later.
  if (isRenewalFailure(error) && !isOffline && !isOutage(error)) {
    yield* call(trackAndAlertError, error, SUPPRESS_ERROR_CONFIG);
    yield* put(FlowSagaActions.redirectToBiometricLogon());
  } else if (error instanceof InvalidatedBiometricsError) {
    const label = yield* select(selectLabelOfCode, error.code);
    // After the logout nobody would tell that a payment still waits for its signature.
    const outcome = config?.mustBeRead && config.modalMessage;
    yield* call(trackAndAlertError, error, {
      modalTitle: label?.title,
      modalMessage: [outcome, label?.message].filter(Boolean).join('\n\n') || undefined,
      icon: 'fingerprint' as const,
      retryAction: FlowSagaActions.logoutAndRequireNationalScheme(true),
      omitDetails: true,
    });
  } else {
    yield* call(trackAndAlertError, error, config);
  }
}

const areConsentsMissing = (error: unknown) =>
  isObjectWithProperty(error, 'code') && error.code === SharedAppErrorCode.UNABLE_TO_FETCH_CONSENTS;

function* handleUnhandledErrors(report: Report) {
  if (areConsentsMissing(report.error)) {
    yield* put(AppStatusActions.setUnavailableService(ExternalService.PSD2));
  }
  yield* call(handleThrownErrors, report);
}

function* handleContentFailure({ error, config }: Report) {
  yield* call(trackAndAlertError, error, config);
}

function* runSafely(handle: (report: Report) => Generator, report: Report) {
  try {
    yield* call(handle, report);
  } catch (failure) {
    logger.error('Unable to handle an error', failure);
  }
}

/** What was asked for before a logout ends with it, and no later customer may read why. */
const isLeftBehind = (error: unknown): boolean =>
  error instanceof SessionEndedError ||
  error instanceof CancelledError ||
  (isObjectWithProperty(error, 'origin') && isLeftBehind(error.origin));

/** Nothing but the error says what its dialog tells, and nobody waits for the answer. */
const isPlain = ({ config }: Report) =>
  !config?.suppress && !config?.modalTitle && !config?.modalMessage && !config?.onDismiss;

/** One outage makes many reads fail, each with an error of its own. */
const areAlike = (first: Report, second: Report) =>
  first.error === second.error ||
  (first.error instanceof VyxApiError &&
    second.error instanceof VyxApiError &&
    first.error.code === second.error.code &&
    isPlain(first) &&
    isPlain(second));

type Handling = Report & { task: Task };

/**
 * Of the dialogs that lead on, only the newest does, and it takes the earlier one away. The other
 * errors leave it alone, or nothing would lead away from a login that has failed. What several
 * report is told once, by the dialog that leads on if there is one.
 */
function* handleNewest<ErrorAction extends Action>(
  types: string | string[],
  toReport: (action: ErrorAction) => Report,
  handle: (report: Report) => Generator,
) {
  let open: readonly Handling[] = [];
  while (true) {
    const action = yield* take<ErrorAction>([types, DialogActions.CLEAR_ALL].flat());
    if (action.type === DialogActions.CLEAR_ALL) {
      // Nobody answers what a logout has taken away, so its tasks never end.
      open = [];
      continue;
    }
    const report = toReport(action);
    if (isLeftBehind(report.error)) {
      continue;
    }
    const isLeadingOn = leadsOn(report.config);
    open = open.filter(({ task }) => task.isRunning());
    const alike = open.filter((earlier) => areAlike(earlier, report));
    const told = alike.find(
      ({ error, config }) =>
        getWeight(config) >= getWeight(report.config) && (error === report.error || !isLeadingOn),
    );
    if (told) {
      if (told.error !== report.error) {
        yield* put(TrackingActions.error(report.error));
      }
      continue;
    }
    for (const earlier of open) {
      const isOutdated = isLeadingOn && leadsOn(earlier.config) && !earlier.config?.mustBeRead;
      if (alike.includes(earlier) || isOutdated) {
        yield* cancel(earlier.task);
      }
    }
    const task: Task = yield* fork(runSafely, handle, report);
    open = [...open, { ...report, task }];
  }
}

const reportThrownError = ({
  error,
  errorConfig,
}: ReturnType<typeof ErrorHandlerActions.throwError>): Report => ({
  error,
  config: resolveErrorConfig(error, errorConfig),
});

const reportUnhandledError = ({
  error,
}: ReturnType<typeof ApiSagaActions.unhandledError>): Report => ({
  error,
  config: areConsentsMissing(error) ? SUPPRESS_ERROR_CONFIG : undefined,
});

type ContentFailure = ReturnType<
  typeof SitecoreApiSagaActions.dataContextFailed | typeof SitecoreApiSagaActions.killSwitchFailed
>;

/** OK asks the content service once more. */
const reportContentFailure = ({ error, causingAction }: ContentFailure): Report => ({
  error,
  config: { retryAction: causingAction },
});

/** Tells the customer of every error that nobody else has dealt with. */
export default function* errorHandlerSaga() {
  yield* all([
    call(
      handleNewest<ReturnType<typeof ErrorHandlerActions.throwError>>,
      ErrorHandlerActions.THROW_ERROR,
      reportThrownError,
      handleThrownErrors,
    ),
    call(
      handleNewest<ReturnType<typeof ApiSagaActions.unhandledError>>,
      ApiSagaActions.UNHANDLED_ERROR,
      reportUnhandledError,
      handleUnhandledErrors,
    ),
    call(
      handleNewest<ContentFailure>,
      [SitecoreApiSagaActions.DATA_CONTEXT_FAILED, SitecoreApiSagaActions.KILL_SWITCH_FAILED],
      reportContentFailure,
      handleContentFailure,
    ),
  ]);
}
