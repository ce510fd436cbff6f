import { all, call, cancelled, put, select } from 'typed-redux-saga';
import { putAll } from '~/api/requests/putAll';
import { createLogger } from '~/base/createLogger';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { AppArea } from '~/core/appStatus/AppArea';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import type { ErrorConfig, ErrorDialogButton } from '~/core/errors/ErrorHandlerActions';
import { LOGOUT_ERROR_CONFIG, NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { createErrorMessage } from './createErrorMessage';

const logger = createLogger('errorHandlerSaga');

const okButton: ErrorDialogButton = { id: 'errorHandlerSagaOK', title: 'OK', type: 'action' };

const getButtons = ({ actionButtons, callbackButtons }: ErrorConfig) =>
  (actionButtons ?? callbackButtons)?.map(([button]) => button) ?? [okButton];

function* askCustomer(id: string, error: unknown, config: ErrorConfig) {
  const { title, message, icon, details, note } = yield* call(createErrorMessage, error);
  const { payload } = yield* call(Dialog.showModal, {
    id,
    title: config.modalTitle ?? title,
    message: config.modalMessage ?? message,
    icon: config.icon ?? icon,
    ...(!config.omitDetails && { details, note }),
    buttons: getButtons(config),
  });
  return payload?.buttonId;
}

let nextDialog = 0;

/** A dialog whose answer would lead nowhere, because a newer error leads on, goes by itself. */
function* showDialog(error: unknown, config: ErrorConfig) {
  const id = `error-${nextDialog++}`;
  try {
    return yield* call(askCustomer, id, error, config);
  } finally {
    if (yield* cancelled()) {
      yield* call(Dialog.remove, id);
    }
  }
}

/** A callback is a screen's own code: its failure must not end the app's routines. */
function* runCallback(callback: () => unknown) {
  try {
    yield* call(callback);
  } catch (error) {
    logger.error('A callback of an error dialog failed', error);
  }
}

function* followAnswer(
  buttonId: string | undefined,
  { retryAction, actionButtons, callbackButtons, onDismiss }: ErrorConfig,
) {
  if (buttonId === okButton.id && retryAction) {
    yield* call(putAll, retryAction);
  }
  if (actionButtons) {
    const action = actionButtons.find(([{ id }]) => id === buttonId)?.[1] ?? retryAction;
    if (action) {
      yield* call(putAll, action);
    } else {
      logger.warn(`No action mapped for button id: ${buttonId}`);
    }
  }
  const callbacks = callbackButtons?.find(([{ id }]) => id === buttonId)?.[1] ?? [];
  yield* all([callbacks].flat().map((callback) => call(runCallback, callback)));
  if (onDismiss) {
    yield* call(runCallback, onDismiss);
  }
}

/** Reports an error, tells the customer unless it is suppressed, and does what the answer asks for. */
export function* trackAndAlertError(error: unknown, errorConfig?: ErrorConfig) {
  yield* put(TrackingActions.error(error));
  const area = yield* select(appStatusSelector.area);
  const config =
    errorConfig ??
    (area === AppArea.MAIN ? NAVIGATE_TO_POST_COMPANY_SELECTOR : LOGOUT_ERROR_CONFIG);
  if (!config.suppress) {
    const buttonId = yield* call(showDialog, error, config);
    yield* call(followAnswer, buttonId, config);
  }
}
