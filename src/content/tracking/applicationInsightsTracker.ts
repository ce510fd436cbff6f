import { Platform } from 'react-native';
import { call, select } from 'typed-redux-saga';
import { reportRequestsTo } from '~/api/client/setupRequestTelemetry';
import { assertIsDefined, assertTruthy } from '~/base/errors/errors';
import { maskSecretsInText } from '~/base/errors/maskSecrets';
import { uuid } from '~/base/helpers/uuid';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { createTelemetryClient } from '~/platform/telemetry/createTelemetryClient';
import type { TelemetryClient, TelemetryProperties } from '~/platform/telemetry/types';
import {
  createDefaultApplicationInsightsConfig,
  createDefaultTelemetryInitializer,
  createExceptionTelemetry,
  TrackingApplicationIdentifier,
  toApplicationSpecificProperties,
} from './applicationInsightsTelemetry';
import { withoutSecrets } from './serializeError';
import { TrackingActions } from './TrackingActions';
import type { BaseTrackingEventPayload, TrackerCreator, TrackingEvent } from './TrackingEvent';

const role = TrackingApplicationIdentifier.APP;

const toProperties = (properties: TelemetryProperties) =>
  toApplicationSpecificProperties(role, properties);

const getCommonProperties = (event: TrackingEvent) =>
  toProperties({
    deviceId: event.deviceId,
    appVersion: event.appVersion,
    appName: event.appName,
    bundleId: event.bundleId,
    brand: event.brand,
    systemName: event.systemName,
    systemVersion: event.systemVersion,
    deviceModel: event.deviceModel,
    session: event.sessionId,
    anonymisedId: event.anonymisedId,
    segment: event.segment,
    customerUniqueKey: event.customerUniqueKey,
  });

/** The client sends the texts of an error as they are. */
const maskError = (error: unknown) => {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
  return Object.assign(new Error(maskSecretsInText(message)), {
    name,
    stack: stack && maskSecretsInText(stack),
  });
};

const createTracker = (client: TelemetryClient) => (event: TrackingEvent) => {
  const common = getCommonProperties(event);
  switch (event.type) {
    case TrackingActions.LOG: {
      const { category, logLevel, message } = event.payload;
      const log = { logCategory: category, logLevel, logMessage: message };
      const properties = toProperties(withoutSecrets({ ...log, ...event.customProperties }));
      client.trackEvent('Log', { ...properties, ...common });
      break;
    }
    case TrackingActions.LOG_ANALYTICS: {
      const { event: name, customProperties } = event.payload;
      const properties = toProperties(withoutSecrets({ event: name, ...customProperties }));
      client.trackEvent('Log Analytics', { ...properties, ...common });
      break;
    }
    case TrackingActions.LOGIN:
      client.trackEvent('Login', common);
      break;
    case TrackingActions.NAVIGATE:
      client.setTrace(uuid().replaceAll('-', ''), event.scene);
      client.trackPageView(event.scene, event.scene, common);
      break;
    case TrackingActions.ERROR:
      client.trackException(maskError(event.error), {
        ...toProperties(createExceptionTelemetry(event.error)),
        ...common,
      });
      break;
    case TrackingActions.CRASH:
      client.trackException(new Error('Crash'), {
        ...toProperties({ crashReport: maskSecretsInText(event.report) }),
        ...common,
      });
      break;
  }
};

function* creatorCondition() {
  return (
    (yield* select(dataContextSelector.hasDataContext)) &&
    Boolean((yield* select(dataContextSelector.applicationInsights))?.enabled)
  );
}

function* create({ bundleId, appVersion, systemVersion }: BaseTrackingEventPayload) {
  const settings = yield* select(dataContextSelector.applicationInsights);
  assertTruthy(settings?.enabled, 'Expected Application Insights to be enabled');
  const deviceId = yield* call(getSecurely<string>, StorageKey.MACHINE_ID);
  assertIsDefined(deviceId, 'Expected machine id to be defined');
  const { clearingNumber } = yield* select(dataContextSelector.bank);

  const { instrumentationKey } = settings.config;
  const client = createTelemetryClient(
    createDefaultApplicationInsightsConfig({ instrumentationKey }),
  );
  client.addInitializer(
    createDefaultTelemetryInitializer({
      deviceId,
      role,
      roleInstance: `${Platform.OS} ${systemVersion}`,
      trackingProperties: {
        'VYX Country': yield* select(dataContextSelector.country),
        'VYX Organization Id': clearingNumber,
        ...toProperties({ bundleId, version: appVersion }),
      },
    }),
  );
  reportRequestsTo(client);
  return createTracker(client);
}

const applicationInsightsTrackerCreator: TrackerCreator = { creatorCondition, create };

export default applicationInsightsTrackerCreator;
