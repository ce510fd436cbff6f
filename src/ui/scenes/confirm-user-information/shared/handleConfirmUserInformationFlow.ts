import type { ActivityId } from '~/app/globalActivity/globalActivityReducer';

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* handleConfirmUserInformationFlow(_activityId: ActivityId) {}
