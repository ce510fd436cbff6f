import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { findText, press, pressDigits } = phoneScreen;

test('a customer starts the app for the first time, looks at an account and pays', async () => {
  await phoneCustomer.startApp();
  await phoneCustomer.logIn();

  await press('N5FinancialOverviewTab');
  await press('Budgetkonto');
  await findText('Vis kommende betalinger');
  await press('quickAccessButton');
  await pressDigits('125');
  await press('Næste');
  await press('AccountTo-accountListTarnOption-0');
  await phoneCustomer.approve();
  await findText('1.115,40');
});
