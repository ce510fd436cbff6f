import type { GetUserActivityResponse } from '~/api/types/users';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const updateUserInformationResponseStub = () => signingBundleOperationStub();

export const pushNotificationsEnrollmentResponseStub = () => ({});

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/** The back end's own form: local time with seven decimals and the offset. */
const writeLocalTimestamp = (time: Date) => {
  const milliseconds = pad(time.getMilliseconds(), 3);
  const offset = -time.getTimezoneOffset();
  const day = [time.getFullYear(), pad(time.getMonth() + 1), pad(time.getDate())].join('-');
  const clock = [time.getHours(), time.getMinutes(), time.getSeconds()]
    .map((n) => pad(n))
    .join(':');
  const zone = `${pad(Math.floor(Math.abs(offset) / 60))}:${pad(Math.abs(offset) % 60)}`;
  return `${day}T${clock}.${milliseconds}${milliseconds}0${offset < 0 ? '-' : '+'}${zone}`;
};

export const getUserActivityResponseStub = (): GetUserActivityResponse => {
  const newYear = new Date(2022, 0, 1).getTime();
  const day = 24 * 60 * 60 * 1000;
  const login = createFakerInstance().between(newYear - day, newYear - 1000);
  return { loginTimestamp: writeLocalTimestamp(login) };
};
