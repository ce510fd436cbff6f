import { Provider } from 'react-redux';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { phoneScreen } from '~/app/testing/phoneScreen';

import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { WebView } from './WebView';

const { findText, report, show } = phoneScreen;

test("a page that can't be loaded is told in the customer's language", async () => {
  const { store } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.NB_NO));
  show(
    <Provider store={store}>
      <WebView source={{ uri: 'https://page.invalid/' }} />
    </Provider>,
  );
  await report(({ type }) => type === 'RNCWebView', 'onLoadingError', { code: -1009 });
  await findText('Feil');
});
