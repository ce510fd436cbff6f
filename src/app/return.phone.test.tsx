import { phoneCustomer } from './testing/phoneCustomer';
import { phoneScreen } from './testing/phoneScreen';

const { find, findText, press, pressDigits } = phoneScreen;

test('a Norwegian customer pays, and comes back by links, at once and after six minutes', async () => {
  await phoneCustomer.startApp('NO');
  await phoneCustomer.logIn();

  await press('N5FinancialOverviewTab');
  await press('Regningskonto');
  await findText('Vis kommende betalinger');
  await phoneCustomer.transfer('125');
  await findText('1 115,40');

  await phoneCustomer.comeBackByLink('mobilebank://menu', 4);
  await find('logoutButton');

  await phoneCustomer.comeBackByLink('mobilebank://action-center', 6);
  await find('PinLoginScene');
  await pressDigits('1234');
  await find('messagesButton');
});
