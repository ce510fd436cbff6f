import { VyxApiError } from '~/api/errors/VyxApiError';
import { createAction } from '~/base/createAction';
import { createLogger } from '~/base/createLogger';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import {
  type ErrorConfig,
  type ErrorConfigFactory,
  isErrorConfigFactory,
} from './ErrorHandlerActions';

export const LOGOUT_ERROR_CONFIG: ErrorConfig = {
  suppress: false,
  retryAction: FlowSagaActions.logout(LogoutCause.ERROR),
};

/** OK runs the last steps of the login again. */
export const NAVIGATE_TO_POST_COMPANY_SELECTOR: ErrorConfig = {
  suppress: false,
  retryAction: FlowSagaActions.postCompanySelector(),
};

export const NAVIGATE_BACK_ERROR_CONFIG: ErrorConfig = {
  suppress: false,
  retryAction: AppNavigationActions.goBack(),
};

/** OK only closes the dialog. Without a configuration, the default of the app area would follow. */
export const NO_ACTION_ERROR_CONFIG: ErrorConfig = {
  suppress: false,
  retryAction: createAction('noop'),
};

export const SUPPRESS_ERROR_CONFIG: ErrorConfig = { suppress: true };

const logger = createLogger('errorConfigs');

export const resolveErrorConfig = (
  error: unknown,
  config?: ErrorConfig | ErrorConfigFactory,
): ErrorConfig | undefined => {
  if (!isErrorConfigFactory(config)) {
    return config;
  }
  try {
    return config(error);
  } catch (failure) {
    logger.warn('An error configuration failed', failure);
    return undefined;
  }
};

/** Whether the answer to the error's dialog does more than close it. */
export const leadsOn = (config?: ErrorConfig) => {
  const { suppress, retryAction, actionButtons, callbackButtons } = config ?? LOGOUT_ERROR_CONFIG;
  const hasAction = retryAction && retryAction !== NO_ACTION_ERROR_CONFIG.retryAction;
  return !suppress && Boolean(hasAction || actionButtons || callbackButtons);
};

/** How much is made of an error: tracked only, a dialog to close, or one that leads on. */
export const getWeight = (config?: ErrorConfig) => {
  if (config?.suppress) {
    return 1;
  }
  return leadsOn(config) ? 3 : 2;
};

/** For what may be missing: a 404 is tracked only, any other error is handled as configured. */
export const SUPPRESS_404_ERROR_CONFIG =
  (config?: ErrorConfig | ErrorConfigFactory): ErrorConfigFactory =>
  (error) => {
    if (error instanceof VyxApiError && error.statusCode === 404) {
      return SUPPRESS_ERROR_CONFIG;
    }
    return isErrorConfigFactory(config) ? config(error) : config;
  };

/** The message of the error by which a screen tells its caller that the customer went back. */
export const NAVIGATE_BACK_ERROR_MESSAGE = 'NAVIGATE_BACK_ERROR';

export const isNavigateBackError = (error: unknown) =>
  error instanceof Error && error.message === NAVIGATE_BACK_ERROR_MESSAGE;
