import { replyFromRequest } from './mockReplies';

const answer = async (build: (input: unknown) => unknown, data?: string, params?: object) =>
  replyFromRequest(build)({ data, params });

test.each([
  ['a body', '{"id":1}', { id: 2 }, { id: 1 }],
  ['only a query', undefined, { id: 2 }, { id: 2 }],
  ['neither', undefined, undefined, undefined],
])('a request with %s gives the reply its input', async (_, data, params, input) => {
  expect(await answer((received) => received, data, params)).toEqual([200, input]);
});

test.each<[string, unknown, number, unknown]>([
  ['an ordinary error', new Error('secret'), 400, { title: 'Unknown error' }],
  ['a code', { errorCode: 'EB1' }, 400, { title: 'EB1 Unknown error' }],
  ['a title', { title: 'Gone', statusCode: 410 }, 410, { title: 'Gone' }],
  ['a body', { body: { rules: [] }, title: 'Unused' }, 400, { rules: [] }],
])('%s becomes an error reply', async (_, thrown, status, body) => {
  const reply = await answer(() => {
    throw thrown;
  });
  expect(reply).toEqual([status, body, { 'vyx-logid': expect.any(String) }]);
});
