import axios, { AxiosError } from 'axios';
import { isUnanswered } from '~/api/errors/isUnanswered';
import { vyxApiErrorMapper } from '~/api/errors/vyxApiErrorMapper';
import { setupOfflineCheck } from './setupOfflineCheck';

it.each([
  ['was offline all the time', [false, false], AxiosError.ERR_NETWORK, false],
  ['lost its connection meanwhile', [true, false], AxiosError.ERR_NETWORK, true],
  ['got a connection meanwhile', [false, true], AxiosError.ERR_NETWORK, true],
  ['has waited for an answer', [false, false], AxiosError.ECONNABORTED, true],
])('of a payment from a device that %s: may it be done?', async (_, states, code, isPossible) => {
  const looks = states.values();
  jest.spyOn(navigator, 'onLine', 'get').mockImplementation(() => looks.next().value === true);
  const httpInstance = axios.create({
    adapter: async (config) => {
      throw new AxiosError('Network Error', code, config);
    },
  });
  setupOfflineCheck(httpInstance);
  const error = await httpInstance.post('/transfer').catch(vyxApiErrorMapper);
  expect(isUnanswered(error)).toBe(isPossible);
});
