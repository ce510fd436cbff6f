import { call, put } from 'typed-redux-saga';
import { AppStatusActions } from '~/app/appStatus/AppStatusActions';
import { uuid } from '~/app/helpers/uuid';
import { readSetting } from '~/app/storage/readSetting';
import { StorageKey } from '~/app/storage/StorageKey';
import { storeSecurely } from '~/app/storage/secureDeviceStorage';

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
