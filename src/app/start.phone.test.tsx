import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { findText, press, report } = phoneScreen;

test('a customer starts the app for the first time, looks at an account and pays', async () => {
  await phoneCustomer.startApp();

  await press('loginType-0');
  await report('accessProviderWebView', 'onLoadingError', { code: -1009 });
  await press('OK');
  await phoneCustomer.logIn();

  await press('N5FinancialOverviewTab');
  await press('Budgetkonto');
  await findText('Vis kommende betalinger');
  await phoneCustomer.transfer('125');
  await findText('1.115,40');
});
