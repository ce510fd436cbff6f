/*
 * Checks the content client by the requests it sends and by what it makes of the answers. The real
 * client runs, and only the transport of its own axios instance is replaced, so URLs, headers and
 * error codes are those the app would see. A test registers its answers before it calls the
 * client.
 */
import axios, { type AxiosAdapter } from 'axios';
import AxiosMockAdapter from 'axios-mock-adapter';
import { ApiErrorCode } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  createTestDataContext,
  createTestScene as scene,
} from '~/content/dataContext/testing/createTestDataContext';
import { SitecoreApi, SitecoreEndpoint } from './SitecoreApi';

const createServer = () => {
  const api = new SitecoreApi('https://content.invalid', { appVersionNoBuildNumber: '4.12.0' });
  return { api, server: new AxiosMockAdapter(api.httpInstance) };
};

const payload = { language: 'da', schemaVersion: '1.0.5' };
/**
 * Keeps the other versioning fields of the test document and replaces only the list of patches.
 */
const withPatches = (...urls: string[]) => {
  const { versioning } = createTestDataContext();
  return { versioning: { ...versioning, patches: urls.map((url) => ({ url })) } };
};

test('asks past every cache and gives a document without a promotion one that stays hidden', async () => {
  const { api, server } = createServer();
  server.onGet(SitecoreEndpoint.DATA_CONTEXT).reply(200, createTestDataContext());
  // The caller's own headers are sent along, but its 'Cache-Control' has to lose, or an old
  // document could be served.
  const { dataContext, patchStatus } = await api.dataContext(payload, {
    _dyid: '1',
    'Cache-Control': 'max-age=60',
  });
  expect(server.history.get?.[0]).toMatchObject({
    params: { d: 'json', sc_lang: 'da', schemaVersion: '1.0.5' },
    headers: { _dyid: '1', 'Cache-Control': 'no-cache, no-store, must-revalidate' },
  });
  expect(patchStatus).toEqual({ status: 'Fulfilled' });
  expect(dataContext.scenes).toMatchObject([
    { type: SceneType.PROMOTION_OVERLAY, contextModel: { show: false } },
  ]);
});

test('a patch that fails costs only itself', async () => {
  const { api, server } = createServer();
  server
    .onGet(SitecoreEndpoint.DATA_CONTEXT)
    .reply(200, createTestDataContext(withPatches('/1', '/2', '/3', '/4')))
    .onGet('/1')
    .reply(404)
    .onGet('/2')
    .reply(200, '')
    .onGet('/3')
    .reply(200, '<html>Sign in to this network</html>')
    .onGet('/4')
    .reply(200, { scenes: [scene(SceneType.HOME)], products: null });
  // Patch 1 is rejected by its status; 2 and 3 arrive with 200 but hold no document, as when a
  // network's sign-in page answers. Their three messages are joined in order. Patch 4 still
  // applies, and its null for `products` ends up as an empty list.
  const { dataContext, patchStatus } = await api.dataContext(payload);
  expect(dataContext).toMatchObject({ scenes: [scene(SceneType.HOME)], products: [] });
  expect(patchStatus).toMatchObject({
    status: 'Rejected',
    error: { message: 'Promise rejected || Invalid response data || Invalid response data' },
  });
});

// All three bodies come with status 200, so the content alone has to make the call fail, with one
// code for all the cases.
test.each([
  ['no versioning', { ...createTestDataContext(), versioning: undefined }],
  ['no scenes', { ...createTestDataContext(), scenes: undefined }],
  ['no document', '<html></html>'],
])('an answer with %s fails', async (_name, body) => {
  const { api, server } = createServer();
  server.onGet(SitecoreEndpoint.DATA_CONTEXT).reply(200, body);
  await expect(api.dataContext(payload)).rejects.toMatchObject({
    message: 'Unable to fecth data context.',
    code: ApiErrorCode.DATA_CONTEXT_FAILED,
  });
});

test('the kill switch answers with 410', async () => {
  const { api, server } = createServer();
  const suspended = { type: 'suspend', header: 'Pause', description: '' };
  // The answers are used up one by one. The first two have the same body, so only the status tells
  // them apart: 200 lets the app run, 410 stops it. A 404 is neither and rejects, so a missing
  // page is not taken for a withdrawn version.
  server
    .onGet('/system/appservice/app/killswitch/static/4.12.0/')
    .replyOnce(200, suspended)
    .onGet()
    .replyOnce(410, suspended)
    .onGet()
    .replyOnce(404);
  expect(await api.killSwitch('da')).toEqual({ success: true });
  expect(await api.killSwitch('da')).toEqual({ success: false, error: suspended });
  await expect(api.killSwitch('da')).rejects.toMatchObject({
    code: ApiErrorCode.KILL_SWITCH_FAILED,
  });
});

test('knows when another transport answers', () => {
  const transport: AxiosAdapter = () => Promise.reject(new Error('offline'));
  const ownTransport = axios.defaults.adapter;
  // An axios instance takes over the defaults when it is created, so the transport must be set
  // before the client is made. It is put back right afterwards to leave the other clients alone.
  axios.defaults.adapter = transport;
  const api = new SitecoreApi('', { appVersionNoBuildNumber: '1' });
  axios.defaults.adapter = ownTransport;
  // A transport that was already the default at creation does not count as a mock, even after the
  // default has changed back. Replacing the adapter of the instance later does, without a new
  // client.
  expect(api.isMocked).toBe(false);
  new AxiosMockAdapter(api.httpInstance);
  expect(api.isMocked).toBe(true);
});
