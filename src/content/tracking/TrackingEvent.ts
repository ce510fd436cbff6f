import type { Effect } from 'redux-saga/effects';
import type { SegmentType } from '~/api/types/SegmentType';
import {
  getAppName,
  getAppVersionBuild,
  getBundleId,
  getModel,
  getSystemName,
  getSystemVersion,
} from '~/base/config/deviceInfo';
import { deviceInformation } from '~/platform/deviceInformation/deviceInformation';
import type { TrackingAction } from './TrackingActions';

type TrackedUser = {
  deviceId?: string;
  anonymisedId?: string;
  customerUniqueKey?: string;
  segment?: SegmentType;
};

/** Where an event comes from: goes along with each. */
export const createBaseTrackingEventPayload = (user: TrackedUser) => ({
  appVersion: getAppVersionBuild(),
  appName: getAppName(),
  bundleId: getBundleId(),
  brand: deviceInformation.brand,
  systemName: getSystemName(),
  systemVersion: getSystemVersion(),
  deviceModel: getModel(),
  ...user,
});

export type BaseTrackingEventPayload = ReturnType<typeof createBaseTrackingEventPayload>;

export type TrackingEvent = BaseTrackingEventPayload & TrackingAction & { sessionId: string };

/** Sends what concerns one service, and nothing for other events. */
export type Tracker = (event: TrackingEvent) => void | Generator<Effect, void>;

export type TrackerCreator = {
  /** Whether the service is switched on; without it, it always is. */
  creatorCondition?: () => Generator<Effect, boolean>;
  create: (payload: BaseTrackingEventPayload) => Generator<Effect, Tracker>;
};
