import { flow } from './flow.mjs';

const typePin = async (screen, digits) => {
  for (const digit of digits) {
    await screen.getByTestId(`numKeyboard${digit}`).click();
  }
};

flow('a PIN is set at the first login and opens the app from then on', {}, async (page) => {
  await page.getByTestId('TermsScene').getByRole('button').click();
  await page.getByTestId('OnboardingScene').getByRole('button').first().click();

  const login = page.getByTestId('LoginScene');
  const logo = login.getByRole('img').first();
  for (let tap = 0; tap < 10; tap += 1) {
    await logo.tap();
  }
  await login.getByText('Demo Login').click();

  await page.getByText('Vælg kode').click();
  const newPin = page.getByTestId('ActivatePinRepeatScene');
  await typePin(newPin, '1234');
  await newPin.getByText('Gentag koden').waitFor();
  await typePin(newPin, '1234');
  await page.getByText('Karen Lykke Birkedal').click();
  await page.getByTestId('N5HomeTab').waitFor();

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
