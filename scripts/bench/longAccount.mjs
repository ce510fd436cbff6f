import { logIn } from '../flows/logIn.mjs';

const bookings = '[aria-label^="Transaktion"]';
const runs = 7;
const steps = 15;

const openAccount = async (page) => {
  await logIn(page);
  await page.getByTestId('N5FinancialOverviewTab').click();
  await page
    .getByRole('button', { name: /Kontonummer/ })
    .first()
    .click();
  await page.locator(bookings).first().waitFor();
  await page.mouse.move(150, 500);
};

/** The account asks for more whenever its end comes near. */
const loadAll = async (page) => {
  const readHeight = () =>
    page
      .locator(bookings)
      .first()
      .evaluate((element) => {
        let list = element;
        while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
        list.scrollTop = list.scrollHeight;
        return list.scrollHeight;
      });
  const fullHeight = 1000 * 74;
  while ((await readHeight()) < fullHeight) {
    await page.waitForTimeout(50);
  }
};

const watchTasks = () => {
  window.longestTask = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      window.longestTask = Math.max(window.longestTask, duration);
    }
  }).observe({ type: 'longtask' });
};

/** Browsers tell only of tasks from 50 ms on. */
const takeLongestTask = () => {
  const { longestTask } = window;
  window.longestTask = 0;
  return longestTask;
};

const measure = async ({ openPage, longAccountApp }) => {
  const page = await openPage(longAccountApp);
  page.setDefaultTimeout(60_000);
  await openAccount(page);
  await loadAll(page);
  await page.waitForTimeout(2000);
  await page.evaluate(watchTasks);
  let rows = 0;
  const longestTasks = [];
  for (let run = 0; run < runs; run += 1) {
    for (let step = 0; step < steps; step += 1) {
      await page.mouse.wheel(0, -300);
      await page.waitForTimeout(50);
      rows = Math.max(rows, await page.locator(bookings).count());
    }
    longestTasks.push(await page.evaluate(takeLongestTask));
  }
  await page.context().close();
  // Whatever else the machine does can only make it longer.
  return { rows, longestTask: Math.min(...longestTasks) };
};

let measured;

/** Scrolls an account with 1,000 bookings: how many are in the page, and how long it stands still. */
export const measureLongAccount = (apps) => {
  measured ??= measure(apps);
  return measured;
};
