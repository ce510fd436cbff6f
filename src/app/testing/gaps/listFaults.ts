import type { Action } from 'redux';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { leadsOn, resolveErrorConfig } from '~/core/errors/errorConfigs';

const describeError = ({ message, stack = '' }: Error) => {
  const [, place = ''] = /\/src\/([^)\n]*)/.exec(stack) ?? [];
  return `${message.slice(0, 80)} (${place})`;
};

type ErrorReport = ReturnType<typeof ErrorHandlerActions.throwError>;

/** What the app tells of errors: each with what the customer can do then. */
const listReports = (actions: readonly Action[]) =>
  actions
    .filter((action): action is ErrorReport => action.type === ErrorHandlerActions.THROW_ERROR)
    .map(({ error, errorConfig }) => ({ error, config: resolveErrorConfig(error, errorConfig) }));

/** Whether the customer hears of an error. */
export const isErrorTold = (actions: readonly Action[]) =>
  listReports(actions).some(({ config }) => !config?.suppress);

/** The errors whose dialogs lead the customer away. */
export const listFaults = (actions: readonly Action[]) =>
  listReports(actions)
    .filter(({ config }) => leadsOn(config))
    .map(({ error }) => describeError(error as Error));
