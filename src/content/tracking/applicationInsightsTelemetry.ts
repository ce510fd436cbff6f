import type { AxiosResponse } from 'axios';
import { Platform } from 'react-native';
import { VYXHeaderName } from '~/api/client/VYXHeaderName';
import { isHttpError } from '~/api/errors/httpErrors';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { firstCharUpper } from '~/base/helpers/values';
import type {
  TelemetryConfig,
  TelemetryItem,
  TelemetryProperties,
} from '~/platform/telemetry/types';
import { serializeError } from './serializeError';

export const TrackingApplicationIdentifier = {
  APP: 'TArn App client',
  WEB: 'TArn Web client',
} as const;
export type TrackingApplicationIdentifier =
  (typeof TrackingApplicationIdentifier)[keyof typeof TrackingApplicationIdentifier];

export const TrackingDeviceType = {
  PHONE: 'Phone',
  BROWSER: 'Browser',
} as const;
export type TrackingDeviceType = (typeof TrackingDeviceType)[keyof typeof TrackingDeviceType];

/** Browsers send a foreign host no header that it hasn't allowed, and the request fails. */
export const createDefaultApplicationInsightsConfig = (
  settings: TelemetryConfig,
): TelemetryConfig => ({ sendsTrace: Platform.OS !== 'web', ...settings });

/** The service is shared with other clients of the bank, which have properties of the same names. */
export const toApplicationSpecificProperties = (
  application: TrackingApplicationIdentifier,
  properties: TelemetryProperties,
): TelemetryProperties =>
  Object.fromEntries(
    Object.entries(properties).map(([key, value]) => [
      `VYX - ${application} - ${firstCharUpper(key)}`,
      value,
    ]),
  );

type TelemetryOrigin = {
  deviceId: string;
  role: TrackingApplicationIdentifier;
  roleInstance: string;
  trackingProperties: TelemetryProperties;
  deviceType?: TrackingDeviceType;
};

export const createDefaultTelemetryInitializer =
  ({
    deviceId,
    role,
    roleInstance,
    trackingProperties,
    deviceType = TrackingDeviceType.PHONE,
  }: TelemetryOrigin) =>
  (item: TelemetryItem) => {
    Object.assign(item.tags, {
      'ai.device.id': deviceId,
      'ai.device.type': deviceType,
      'ai.cloud.role': role,
      'ai.cloud.roleInstance': roleInstance,
    });
    Object.assign(item.data, trackingProperties);
  };

const getResponseHeaders = (error: unknown): AxiosResponse['headers'] | undefined =>
  error instanceof VyxApiError && isHttpError(error.origin)
    ? error.origin.response?.headers
    : undefined;

/** The back end's own ids of a call that it answered tell its operators all; other errors go whole. */
export const createExceptionTelemetry = (error: unknown): TelemetryProperties => {
  const headers = getResponseHeaders(error);
  return headers
    ? {
        'VYX Guid': headers[VYXHeaderName.VYX_GUID],
        'VYX Log Id': headers[VYXHeaderName.VYX_LOG_ID],
        'VYX Trace Id': headers[VYXHeaderName.VYX_TRACE_ID],
      }
    : { 'VYX Serialized Error': serializeError(error) };
};
