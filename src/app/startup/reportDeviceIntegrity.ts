import { put } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { TrackingActions, TrackingLogLevel } from '~/content/tracking/TrackingActions';
import { deviceIntegrity } from '~/platform/deviceIntegrity/deviceIntegrity';

const logger = createLogger('startupSaga');

/** The bank learns how many of its customers use phones whose protection is broken; nobody is kept out. */
export function* reportDeviceIntegrity() {
  try {
    if (deviceIntegrity.isCompromised()) {
      yield* put(
        TrackingActions.log({
          category: 'deviceIntegrity',
          logLevel: TrackingLogLevel.WARN,
          message: 'The device is rooted or jailbroken',
        }),
      );
    }
  } catch (error) {
    logger.warn('Unable to check the device', error);
  }
}
