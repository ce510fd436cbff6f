import { call, put } from 'typed-redux-saga';
import { uuid } from '~/base/helpers/uuid';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';

function* createMachineId() {
  const machineId = uuid();
  yield* call(storeSecurely, StorageKey.MACHINE_ID, machineId);
  return machineId;
}

/** The bank knows this installation by one id, which outlives every logout. */
export function* initializeMachineId() {
  const stored = yield* call(readSetting<string>, StorageKey.MACHINE_ID);
  const machineId = stored ?? (yield* call(createMachineId));
  yield* put(AppStatusActions.setDeviceId(machineId));
  return machineId;
}
