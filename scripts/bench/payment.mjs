import { logIn } from '../flows/logIn.mjs';
import { median } from './median.mjs';
import { watchTaps } from './watchTaps.mjs';

const runs = 5;

const account = (panel) => `[data-testid="${panel}-accountListTarnOption-1"]`;

/** What a customer presses on the way to the approval, and what each step leads to. */
const steps = [
  { press: '[data-testid="quickAccessButton"]', shows: '[data-testid="numKeyboard5"]' },
  { press: '[data-testid="numKeyboard5"]', shows: '[data-testid="deleteKey"]' },
  { press: 'button:has-text("Næste")', shows: account('AccountFrom') },
  { press: account('AccountFrom'), shows: account('AccountTo') },
  { press: account('AccountTo'), shows: '[data-testid="swipeToApproveHandle"]' },
];

const pay = async (page) => {
  const times = [];
  for (const { press, shows } of steps) {
    await page.evaluate(() => {
      window.taps.length = 0;
    });
    await page.locator(press).locator('visible=true').first().click();
    await page.locator(shows).locator('visible=true').first().waitFor();
    // Panels come to rest, and the browser reports.
    await page.waitForTimeout(1500);
    times.push(await page.evaluate(() => Math.max(0, ...window.taps)));
  }
  await page.getByTestId('closeOverlayButton').locator('visible=true').first().click();
  await page.waitForTimeout(1500);
  return times;
};

/** Milliseconds from a tap to the first answer of the screen, for the slowest step of a payment. */
export const measurePayment = async ({ openPage, app }) => {
  const page = await openPage(app);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  await page.evaluate(watchTaps);
  await page.waitForTimeout(3000);
  const times = [];
  for (let run = 0; run < runs; run += 1) {
    times.push(await pay(page));
  }
  await page.context().close();
  return Math.max(...steps.map((_, step) => median(times.map((run) => run[step]))));
};
