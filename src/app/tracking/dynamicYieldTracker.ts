/*
 * Passes the app's tracking events on to Dynamic Yield as page views, named events or engagements.
 * The tracking saga first asks `creatorCondition` whether the content switches this service on,
 * then calls `create`, which finds the user and the session and builds the API client. The
 * generator that `create` returns keeps that client and runs for each later event, so both ids
 * stay the same for as long as the tracker lives.
 */
import { call, select } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { assertIsDefined } from '~/base/errors/errors';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { DynamicYieldEngagementEventType } from '~/content/dataContext/PersonalisationEngagement';
import { DynamicYieldApi, DynamicYieldPredefinedEvent } from '~/content/tracking/DynamicYieldApi';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import type { TrackerCreator, TrackingEvent } from '~/content/tracking/TrackingEvent';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import { getDynamicYieldUserId } from './personalisationIdentity';

const logger = createLogger('dynamicYieldTrackerCreator');

/**
 * An action type that is sent with `trackEvent` needs a name here and a case in
 * `dynamicYieldTracker`; page views and engagements go through other calls and have no name.
 */
export const DynamicYieldTrackingEventName = {
  [TrackingActions.LOGIN]: 'Login',
  [TrackingActions.TRANSFER_SUCCESS]: 'Transfer success',
  [TrackingActions.CREATE_TINK_CREDENTIAL]: 'Create tink credential',
  [TrackingActions.TOGGLE_RECONCILIATION]: 'Toggle reconciliation',
  [TrackingActions.TAP_CTA]: 'CTA interaction',
} as const;

function* trackLogin(api: DynamicYieldApi, event: TrackingEvent) {
  // Without the id this throws before anything is sent; `runTracker` in the tracking saga logs the
  // error and the other trackers go on.
  assertIsDefined(event.anonymisedId, 'anonymisedId should be defined at login time');
  api.trackEvent({
    name: DynamicYieldTrackingEventName[TrackingActions.LOGIN],
    properties: {
      dyType: DynamicYieldPredefinedEvent.LOGIN,
      cuid: event.anonymisedId,
      cuidType: 'tarnId',
      appLocale: yield* select(dataContextSelector.languageTag),
      ...event,
    },
  });
}

/** What the customer typed to log in at another bank stays in the app. */
const withoutLoginFields = (credential: object) => {
  // Copies instead of deleting, since the same event object also goes to the other trackers.
  const { fields, supplementalInformation, ...rest } = credential as Record<string, unknown>;
  return rest;
};

const createTracker = (api: DynamicYieldApi) =>
  function* dynamicYieldTracker(event: TrackingEvent) {
    // A type without a case, such as a log entry, is left out without an error.
    switch (event.type) {
      case TrackingActions.LOGIN:
        yield* call(trackLogin, api, event);
        break;
      case TrackingActions.NAVIGATE:
        api.trackPageview(event.scene, event);
        break;
      case TrackingActions.CREATE_TINK_CREDENTIAL:
        api.trackEvent({
          name: DynamicYieldTrackingEventName[event.type],
          properties: { ...event, credential: withoutLoginFields(event.credential) },
        });
        break;
      case TrackingActions.TRANSFER_SUCCESS:
      case TrackingActions.TOGGLE_RECONCILIATION:
      case TrackingActions.TAP_CTA:
        api.trackEvent({
          name: DynamicYieldTrackingEventName[event.type],
          properties: event,
        });
        break;
      case TrackingActions.ENGAGEMENT:
        if (
          event.trackingEvent.eventType === DynamicYieldEngagementEventType.GENERIC_ENGAGEMENT_EVENT
        ) {
          api.trackEngagement(event);
        }
        break;
    }
  };

function* selectEnabledConfig() {
  if (!(yield* select(dataContextSelector.hasDataContext))) {
    return undefined;
  }
  const { personalisation } = yield* select(dataContextSelector.api);
  return personalisation?.enabled ? personalisation : undefined;
}

function* creatorCondition() {
  const config = yield* call(selectEnabledConfig);
  // One of the two ids is enough here, but `create` insists on a session. With `dyId` '1' and no
  // session this passes, `create` throws, and the saga tries again when the data context has
  // changed.
  if (!config?.dyId && !config?.dyjSessionId) {
    return false;
  }
  const isEnabled = yield* call(
    sitecoreFeatureFlagSaga,
    SitecoreFeatureFlagName.PERSONALISATION_TRACKING,
  );
  logger.log(`Sitecore personalisation enabled: ${isEnabled}`);
  return isEnabled;
}

function* create() {
  const config = yield* call(selectEnabledConfig);
  assertIsDefined(config, 'Expected personalisation config to be provided and enabled');
  const userId = yield* call(getDynamicYieldUserId, config.dyId);
  // 'UNKNOWN' counts as a user id, so a customer without an id is tracked too; what can still stop
  // the creation here is a missing or empty session.
  const sessionId = userId && config.dyjSessionId;
  assertIsDefined(
    sessionId || undefined,
    'Expected user to have an ID and a session at this point in the flow',
  );
  const { apiKey = '', baseUrl = '' } = config;
  return createTracker(new DynamicYieldApi(apiKey, sessionId as string, baseUrl, userId));
}

export const dynamicYieldTrackerCreator: TrackerCreator = { creatorCondition, create };
