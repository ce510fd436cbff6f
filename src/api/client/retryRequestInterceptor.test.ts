import axios, { AxiosError } from 'axios';
import { retryRequestInterceptor } from './retryRequestInterceptor';

it.each([
  ['a record', { code: 'a' }, '{"code":"a"}'],
  ['a form', new URLSearchParams({ code: 'a b' }), 'code=a+b'],
])('sends %s again as it was written the first time', async (_what, body, written) => {
  const sent: unknown[] = [];
  const httpInstance = axios.create({
    adapter: async (config) => {
      sent.push([config.data, config.headers.getContentType()]);
      if (sent.length < 3) {
        throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
      }
      return { data: 'answer', status: 200, statusText: '', headers: {}, config };
    },
  });
  retryRequestInterceptor({ httpInstance, httpMethodsToRetry: ['GET', 'POST'] });

  expect((await httpInstance.post('/token', body)).data).toBe('answer');
  expect(sent).toEqual([sent[0], sent[0], sent[0]]);
  expect(sent[0]).toEqual([written, expect.any(String)]);
});

it.each([
  ['a read', 'get', 4],
  ['a payment, which could be made twice,', 'post', 1],
] as const)('lets %s go out so many times', async (_what, method, times) => {
  const send = jest.fn(async (config) => {
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  });
  const httpInstance = axios.create({ adapter: send });
  retryRequestInterceptor({ httpInstance });
  await expect(httpInstance[method]('/payments')).rejects.toThrow('Network Error');
  expect(send).toHaveBeenCalledTimes(times);
});
