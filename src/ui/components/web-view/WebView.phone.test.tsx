/*
 * Mounts the web view with a Norwegian store and sends it the native page's own events: a failed
 * load and the end of the page's process.
 */
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { TestInstance } from 'test-renderer';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { phoneScreen } from '~/app/testing/phoneScreen';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { WebView } from './WebView';

const { find, findText, report, show } = phoneScreen;
const isPage = ({ type }: TestInstance) => type === 'RNCWebView';

beforeEach(() => {
  const { store } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.NB_NO));
  show(
    <Provider store={store}>
      <WebView source={{ uri: 'https://page.invalid/' }} />
    </Provider>,
  );
});

test("a page that can't be loaded is told in the customer's language", async () => {
  // The setup passes no onError, so the view itself has to show the failure, in the language set
  // above.
  await report(isPage, 'onLoadingError', { code: -1009 });
  await findText('Feil');
});

test('a page that the phone has ended begins anew', async () => {
  const page = await find(isPage);
  const ending = Platform.select({
    ios: 'onContentProcessDidTerminate',
    default: 'onRenderProcessGone',
  });
  await report(isPage, ending, {});
  // Compares identity: the same instance loaded once more would not pass.
  expect(await find(isPage)).not.toBe(page);
});
