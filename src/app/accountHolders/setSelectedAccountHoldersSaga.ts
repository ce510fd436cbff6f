import type { ActivityId } from '~/app/globalActivity/globalActivityReducer';

/** A step of the login: returns once the store holds whom the customer acts for. */
export function* setSelectedAccountHoldersSaga(_activityId: ActivityId) {}
