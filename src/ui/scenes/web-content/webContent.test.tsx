import { act, cleanup, waitFor } from '@testing-library/react';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { Locale } from '~/api/types/Locale';
import { openMainArea } from '~/app/testing/openMainArea';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { PlatformWebView } from '~/platform/webView/PlatformWebView';
import {
  type WebviewContentConfig,
  WebviewContentType,
} from '~/ui/views/web-content/WebviewContentConfig';

// A browser's frame sends no headers, so this is where they can be seen.
jest.mock('~/platform/webView/PlatformWebView', () => ({ PlatformWebView: jest.fn() }));
const drawPage = jest.mocked(PlatformWebView);

const { SHARED_SESSION, EXTERNAL_SESSION, DYNAMIC_YIELD_CONTENT, WEB_CONTENT, POST_FORM } =
  WebviewContentType;

const openPage = async (
  config: WebviewContentConfig,
  renewAccessToken = async () => 'fresh token',
) => {
  const app = await openMainArea();
  VyxApiProvider.accessTokenRenewer = renewAccessToken;
  await app.send(
    LocaleReducerActions.setLocale(Locale.DA_DK),
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.webviewContentOverlayScene({ config, headerTitle: 'Page' }),
    ),
  );
  const getErrors = () =>
    app.actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
  return { ...app, getErrors };
};
const getSource = () => drawPage.mock.lastCall?.[0].source;

beforeEach(() => {
  drawPage.mockReset().mockReturnValue(null as never);
});
afterEach(cleanup);

const session = {
  AccessToken: 'fresh token',
  SelectedSelfServiceAgreementKeys: expect.stringMatching(/^\["[^"]+"(,"[^"]+")*\]$/),
  Language: 'da',
  Segment: 'private',
};

it.each([
  [SHARED_SESSION, 'https', session],
  [SHARED_SESSION, 'http', undefined],
  [EXTERNAL_SESSION, 'https', { ExternalAccessToken: 'fresh token' }],
  [EXTERNAL_SESSION, 'http', undefined],
  [DYNAMIC_YIELD_CONTENT, 'https', undefined],
  [WEB_CONTENT, 'https', undefined],
])('%s at an %s address learns %j', async (type, scheme, headers) => {
  const uri = `${scheme}://page.invalid/`;
  await openPage({ type, uri });
  await waitFor(() => expect(getSource()).toEqual({ uri, headers }));
});

it.each([SHARED_SESSION, EXTERNAL_SESSION])('%s tells when there is no session', async (type) => {
  const { getErrors } = await openPage({ type, uri: 'https://page.invalid/' }, () =>
    Promise.reject(new Error('No token')),
  );
  await waitFor(() => expect(getErrors()).toHaveLength(1));
  expect(drawPage).not.toHaveBeenCalled();
});

it('a form is posted as it was given, whatever its values hold', async () => {
  const payload = [
    { key: 'ticket', value: `"><script>'&` },
    { key: 'cert', value: '' },
  ];
  await openPage({ type: POST_FORM, uri: 'https://page.invalid/?a=1&b="2"', payload });
  await waitFor(() => expect(getSource()).toHaveProperty('html'));
  const { html } = getSource() as { html: string };
  const form = new DOMParser().parseFromString(html, 'text/html').forms[0];
  expect(form?.getAttribute('action')).toBe('https://page.invalid/?a=1&b="2"');
  expect([...new FormData(form)]).toEqual(payload.map(({ key, value }) => [key, value]));
});

it.each(Object.values(WebviewContentType))('%s opens no script', async (type) => {
  const { getErrors } = await openPage({ type, uri: 'javascript:alert(1)' });
  await waitFor(() => expect(getErrors()).toHaveLength(1));
  expect(drawPage).not.toHaveBeenCalled();
});

it('an address that fails to come is reported, but not to those who have left', async () => {
  const failures: (() => void)[] = [];
  const uri = () => new Promise<string>((_, reject) => failures.push(() => reject(new Error())));
  const { send, getErrors } = await openPage({ type: WEB_CONTENT, uri });
  await waitFor(() => expect(failures).toHaveLength(1));
  await act(async () => failures[0]?.());
  expect(getErrors()).toHaveLength(1);

  const page = await openPage({ type: WEB_CONTENT, uri });
  await waitFor(() => expect(failures).toHaveLength(2));
  await send(AppNavigationActions.closeOverlay());
  cleanup();
  await act(async () => failures[1]?.());
  expect(page.getErrors()).toHaveLength(0);
});
