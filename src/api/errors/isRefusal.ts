import { isUnanswered } from './isUnanswered';
import { VyxApiError } from './VyxApiError';

/** The bank doesn't look at what comes without a session, too often, or while it is closed. */
const closedDoors: readonly number[] = [401, 429, 503];

/** Whether the bank has looked at what it was sent, and finds it wrong. */
export const isRefusal = (error: unknown) =>
  error instanceof VyxApiError &&
  error.statusCode > 0 &&
  !closedDoors.includes(error.statusCode) &&
  !isUnanswered(error);
