import { flow } from './flow.mjs';
import { logIn, typePin } from './logIn.mjs';

flow('a PIN is set at the first login and opens the app from then on', {}, async (page) => {
  await logIn(page);

  await page.reload();
  const pinLogin = page.getByTestId('PinLoginScene');
  await typePin(pinLogin, '1234');
  await page.getByTestId('N5HomeTab').waitFor();

  await page.reload();
  // The keys rest while a wrong PIN is shown, so nobody counts how often this one is pressed.
  const wrongDigit = pinLogin.getByTestId('numKeyboard9');
  const thirdFailure = page.getByText('Ok', { exact: true });
  while (!(await thirdFailure.isVisible())) {
    await wrongDigit.dispatchEvent('click');
    await page.waitForTimeout(100);
  }
  await thirdFailure.click();
  await page.getByTestId('TermsScene').waitFor();
});
