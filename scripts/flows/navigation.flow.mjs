import assert from 'node:assert/strict';
import { flow } from './flow.mjs';
import { logIn, typePin } from './logIn.mjs';

flow("the browser's way back acts as a phone's back key", {}, async (page) => {
  const scene = (name) => page.getByTestId(name).locator('visible=true');
  await logIn(page);
  await page.getByTestId('N5MenuTab').click();
  await page.getByRole('button', { pressed: true }).and(page.getByTestId('N5MenuTab')).waitFor();
  await page.getByText('Indstillinger', { exact: true }).click();
  await scene('UserSettingsScene').waitFor();

  await page.goBack();
  await scene('UserSettingsScene').waitFor({ state: 'detached' });
  await scene('MenuScene').waitFor();

  // A second press, while the scene is still going, leads no further.
  await page.getByText('Indstillinger', { exact: true }).click();
  await scene('UserSettingsScene').waitFor();
  await page.getByLabel('Tilbage').locator('visible=true').last().dblclick();
  await scene('UserSettingsScene').waitFor({ state: 'detached' });

  // Two presses, before the app could answer the first, don't leave it.
  await page.getByText('Indstillinger', { exact: true }).click();
  await scene('UserSettingsScene').waitFor();
  await page.evaluate(() => {
    history.back();
    history.back();
  });
  await scene('UserSettingsScene').waitFor({ state: 'detached' });

  // A search is closed before the screen that it searches.
  await page.getByTestId('N5FinancialOverviewTab').click();
  await page
    .getByRole('button', { name: /Kontonummer/ })
    .first()
    .click();
  const header = page.getByTestId('futurePaymentButton');
  await header.hover();
  await page.mouse.move(150, 500);
  const isScrolled = () => [...document.querySelectorAll('*')].some((one) => one.scrollTop > 200);
  // The list takes no turn of the wheel until its bookings are there.
  while (!(await page.evaluate(isScrolled))) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  await page.getByRole('button', { name: 'Søg i posteringer' }).click();
  const field = page.getByRole('textbox');
  await field.click();
  await page.keyboard.type('sko');
  await page.goBack();
  await field.waitFor({ state: 'detached' });
  // The bookings begin anew, and the large header with them.
  await header.hover();
  await page.goBack();
  await page.getByTestId('dotMenu').waitFor({ state: 'detached' });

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

/** Controls that would answer a touch, though they or what they lie in are fully transparent. */
const findUnseenControls = (page) =>
  page.evaluate(() => {
    const isUnseen = (element) =>
      element && (getComputedStyle(element).opacity === '0' || isUnseen(element.parentElement));
    const found = new Set();
    for (let x = 5; x < innerWidth; x += 10) {
      for (let y = 5; y < innerHeight; y += 10) {
        const control = document.elementFromPoint(x, y)?.closest('button, [role="button"], input');
        if (isUnseen(control)) {
          found.add(control.outerHTML.slice(0, 300));
        }
      }
    }
    return [...found];
  });

flow("what can't be seen takes no touches", {}, async (page) => {
  const faults = {};
  const examine = async (name) => {
    // Until everything has faded in or out.
    await page.waitForTimeout(2000);
    faults[name] = await findUnseenControls(page);
  };
  await logIn(page);
  await examine('home');
  await page.getByTestId('N5FinancialOverviewTab').click();
  await examine('accounts');
  await page
    .getByRole('button', { name: /Kontonummer/ })
    .first()
    .click();
  await examine('account');
  await page.getByTestId('dotMenu').click();
  await page.getByText('Vælg posteringer').click();
  await examine('selection');
  await page.reload();
  await page.getByTestId('PinLoginScene').waitFor();
  await examine('PIN');
  assert.deepEqual(faults, { home: [], accounts: [], account: [], selection: [], PIN: [] });
});
