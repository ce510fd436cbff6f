import assert from 'node:assert/strict';
import { flow } from './flow.mjs';
import { logIn, typePin } from './logIn.mjs';

flow("the browser's way back acts as a phone's back key", {}, async (page) => {
  const scene = (name) => page.getByTestId(name).locator('visible=true');
  await logIn(page);
  await page.getByTestId('N5MenuTab').click();
  await page.getByText('Indstillinger', { exact: true }).click();
  await scene('UserSettingsScene').waitFor();

  await page.goBack();
  await scene('UserSettingsScene').waitFor({ state: 'detached' });
  await scene('MenuScene').waitFor();
  await page.goBack();
  await scene('HomeScene').waitFor();

  // Nothing lies before the home scene but the page that was open before the app.
  await page.goBack();
  await page.waitForURL('about:blank');
});

flow('a reload begins with the login, and later with the first tab', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5MenuTab').click();
  await page.getByTestId('MenuScene').waitFor();

  await page.reload();
  const pinLogin = page.getByTestId('PinLoginScene');
  await pinLogin.waitFor();
  assert.equal(await page.getByTestId('MenuScene').count(), 0);
  await typePin(pinLogin, '1234');
  await page.getByTestId('HomeScene').waitFor();
  assert.equal(await page.getByTestId('MenuScene').count(), 0);
});
