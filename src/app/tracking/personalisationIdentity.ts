/*
 * Decides under which Dynamic Yield id the customer is known, for the request headers as well as
 * for the tracker. An id in the customer's settings wins; otherwise the one from the content is
 * stored and used; without a customer, settings or a usable id the answer is 'UNKNOWN'.
 */
import { call, put, select } from 'typed-redux-saga';
import { assertIsDefined } from '~/base/errors/errors';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import {
  lookupCutsomerSettings,
  setDynamicYieldIdForCustomer,
} from '~/core/customerSettings/customerSettingsStorage';

export const UNKNOWN_DYNAMIC_YIELD_USER = 'UNKNOWN';

/** The first id that the content service gives a customer stays that customer's id on this device. */
export function* getDynamicYieldUserId(dyId?: string) {
  const customerUniqueKey = yield* select(appStatusSelector.customerUniqueKey);
  const settings = customerUniqueKey
    ? yield* call(lookupCutsomerSettings, customerUniqueKey)
    : undefined;
  // An offered id isn't stored for a customer without settings on this device.
  if (!customerUniqueKey || !settings) {
    return UNKNOWN_DYNAMIC_YIELD_USER;
  }
  const { dynamicYieldId } = settings;
  // The text 'undefined' counts as no id, so an offered '1' replaces it.
  if (dynamicYieldId && dynamicYieldId !== 'undefined') {
    return dynamicYieldId;
  }
  // Storing 'UNKNOWN' would make it win over any real id that comes later.
  if (!dyId || dyId === UNKNOWN_DYNAMIC_YIELD_USER) {
    return UNKNOWN_DYNAMIC_YIELD_USER;
  }
  // During the creation of a tracker this action comes back to the tracking saga, where it waits
  // for that creation to end.
  yield* put(
    TrackingActions.log({
      category: 'dynamicYield',
      logLevel: TrackingLogLevel.LOG,
      message: `Storing sitecore provided dynamic yield user id: ${dyId}`,
    }),
  );
  yield* call(setDynamicYieldIdForCustomer, customerUniqueKey, dyId);
  return dyId;
}

/** Tell the content service whom to choose its variants for. */
export function* getDynamicYieldHeaders() {
  const { personalisation } = yield* select(dataContextSelector.api);
  const config = personalisation?.enabled ? personalisation : undefined;
  assertIsDefined(config, 'Expected personalisation config to be provided and enabled');
  return {
    _dyid: yield* call(getDynamicYieldUserId, config.dyId),
    _dyjsession: config.dyjSessionId ?? UNKNOWN_DYNAMIC_YIELD_USER,
  };
}
