import axios, { AxiosError } from 'axios';
import { isUnanswered } from '~/api/errors/isUnanswered';
import { vyxApiErrorMapper } from '~/api/errors/vyxApiErrorMapper';
import { setupOfflineCheck } from './setupOfflineCheck';

const { ERR_NETWORK, ECONNABORTED } = AxiosError;

afterEach(() => jest.restoreAllMocks());

it.each([
  ['was offline all the time', [false, false], 10, ERR_NETWORK, false],
  ['lost its connection meanwhile', [true, false], 10, ERR_NETWORK, true],
  ['got a connection meanwhile', [false, true], 10, ERR_NETWORK, true],
  ['had a connection between two tunnels', [false, false], 5000, ERR_NETWORK, true],
  ['has waited for an answer', [false, false], 10, ECONNABORTED, true],
])('of a payment from a device that %s: may it be done?', async (...device) => {
  const [, states, duration, code, isPossible] = device;
  const looks = states.values();
  jest.spyOn(navigator, 'onLine', 'get').mockImplementation(() => looks.next().value === true);
  const httpInstance = axios.create({
    adapter: async (config) => {
      const end = Date.now() + duration;
      jest.spyOn(Date, 'now').mockReturnValue(end);
      throw new AxiosError('Network Error', code, config);
    },
  });
  setupOfflineCheck(httpInstance);
  const error = await httpInstance.post('/transfer').catch(vyxApiErrorMapper);
  expect(isUnanswered(error)).toBe(isPossible);
});
