import assert from 'node:assert/strict';
import { countries } from '../lib/demoEnvironment.mjs';
import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';

const findAsync = async (list, isWanted) => {
  for (const element of list) {
    if (await isWanted(element)) {
      return element;
    }
  }
};

const isOnScreen = async (booking) => {
  const { y } = await booking.boundingBox();
  return y > 300 && y < 600;
};

const openAccounts = async (page) => {
  await logIn(page);
  await page.getByTestId('N5FinancialOverviewTab').click();
  return page.getByRole('button', { name: /Kontonummer/ });
};

const salaryAccounts = { DK: 'Lønkonto', FO: 'Lønarkonta', NO: 'Lønnskonto', SE: 'Lönekonto' };

for (const country of countries) {
  flow(
    `a customer sees accounts, bookings and what lies ahead (${country})`,
    { country },
    async (page) => {
      const accounts = await openAccounts(page);
      await accounts.getByText(salaryAccounts[country]).first().click();
      await page
        .getByRole('button', { name: /^Transaktion/ })
        .first()
        .waitFor();
      await page.getByTestId('futurePaymentButton').click();
      await page.getByTestId('futurePaymentItem').first().waitFor();
    },
  );
}

/** Browsers report a touch that is held so, and the app a mouse. */
const waitForLongPress = (page) =>
  page.evaluate(
    () =>
      new Promise((resolve) => {
        addEventListener('contextmenu', () => resolve(), { capture: true, once: true });
      }),
  );

const moveTo = async (page, element) => {
  const { x, y, width, height } = await element.boundingBox();
  await page.mouse.move(x + width / 2, y + height / 2, { steps: 10 });
};

flow('an account is held and dropped on another to transfer money', {}, async (page) => {
  const accounts = await openAccounts(page);
  await accounts.nth(3).waitFor();
  await moveTo(page, accounts.nth(1));
  const isPickedUp = waitForLongPress(page);
  await page.mouse.down();
  await isPickedUp;
  await moveTo(page, accounts.nth(3));
  await page.mouse.up();
  await page.getByTestId('closeOverlayButton').waitFor();
});

flow('a customer looks for bookings to select, and at what lies ahead', {}, async (page) => {
  const accounts = await openAccounts(page);
  await accounts.first().click();
  await page.getByTestId('dotMenu').click();
  await page.getByText('Vælg posteringer').click();
  await page.getByRole('button', { name: 'Søg i posteringer' }).click();
  await page.keyboard.type('bog');
  await page.getByRole('button', { name: 'Nov' }).last().click();
  await page.getByLabel('Tilbage').locator('visible=true').last().click();
  await page.getByTestId('futurePaymentButton').click();
  await page.getByTestId('futurePaymentItem').first().waitFor();
});

flow('a booking is closed with Escape, and the bookings are where they were', {}, async (page) => {
  const accounts = await openAccounts(page);
  await accounts.first().click();
  const bookings = page.getByRole('button', { name: /^Transaktion/ });
  await bookings.first().waitFor();
  await page.mouse.move(150, 500);
  for (let step = 0; step < 5; step += 1) {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(100);
  }
  const booking = await findAsync(await bookings.all(), isOnScreen);
  const name = await booking.getAttribute('aria-label');
  const place = await booking.boundingBox();
  await booking.click();
  const details = page.getByTestId('closeOverlayButton');
  await details.waitFor();

  const covered = page.getByLabel(name, { exact: true });
  assert.equal(
    await covered.evaluate((row) => row.focus() ?? row === document.activeElement),
    false,
  );

  await page.keyboard.press('Escape');
  await details.waitFor({ state: 'detached' });
  assert.deepEqual(await covered.boundingBox(), place);
});

flow('the keyboard goes through bookings from top to bottom', {}, async (page) => {
  const accounts = await openAccounts(page);
  await accounts.first().click();
  const bookings = page.getByRole('button', { name: /^Transaktion/ });
  await bookings.first().waitFor();
  await page.mouse.move(150, 500);
  for (let step = 0; step < 4; step += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(200);
  }
  // Within the list, which scrolls along and draws its next rows with the next frame. Nobody presses
  // faster than that, but a busy machine can be late with it.
  const readPlace = () =>
    page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      let list = document.activeElement;
      while (!list.scrollTop) {
        list = list.parentElement;
      }
      return Math.round(document.activeElement.getBoundingClientRect().top + list.scrollTop);
    });
  await (await findAsync(await bookings.all(), isOnScreen)).focus();
  const places = [await readPlace()];
  for (let step = 0; step < 20; step += 1) {
    await page.keyboard.press('Tab');
    places.push(await readPlace());
  }
  assert.deepEqual(
    places,
    places.toSorted((a, b) => a - b),
  );
});

const pullUp = async (page, element) => {
  const { x, y, width } = await element.boundingBox();
  const session = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: x + width / 2, y });
  for (let distance = 20; distance <= 300; distance += 20) {
    await touch('touchMove', { x: x + width / 2, y: y - distance });
  }
  await touch('touchEnd');
};

flow(
  "a finger on an account's bookings scrolls them, also after one was marked",
  {},
  async (page) => {
    const accounts = await openAccounts(page);
    await accounts.first().click();
    await page.getByRole('checkbox', { name: 'Afstem' }).first().click();
    await pullUp(page, page.getByRole('button', { name: /^Transaktion/ }).nth(5));
    await page.waitForFunction(() =>
      [...document.querySelectorAll('*')].some(({ scrollTop }) => scrollTop > 100),
    );
  },
);
