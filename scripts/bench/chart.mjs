import { logIn } from '../flows/logIn.mjs';
import { median } from './median.mjs';
import { takeLongestTask, watchTasks } from './scrolling.mjs';
import { watchTaps } from './watchTaps.mjs';

const runs = 7;

/** Milliseconds from the tap to the first answer of the screen. */
const choose = async (page, period) => {
  await page.evaluate(() => {
    window.taps.length = 0;
  });
  await page.getByRole('button', { name: period, exact: true }).click();
  // The curves pass into one another, and the browser reports.
  await page.waitForTimeout(1500);
  return page.evaluate(() => Math.max(0, ...window.taps));
};

const follow = async (page) => {
  const { x, y, width, height } = await page.getByRole('slider').first().boundingBox();
  await page.mouse.move(x + 20, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width - 20, y + height / 2, { steps: 60 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  return page.evaluate(takeLongestTask);
};

const measure = async ({ openPage, app }) => {
  const page = await openPage(app);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByText('C25 Cap').click();
  await page.getByRole('slider').first().waitFor();
  await page.evaluate(watchTaps);
  await page.evaluate(watchTasks);
  const choices = [];
  const longestTasks = [];
  for (let run = 0; run < runs; run += 1) {
    await choose(page, '1Å');
    choices.push(await choose(page, '5Å'));
    await page.evaluate(takeLongestTask);
    longestTasks.push(await follow(page));
  }
  await page.context().close();
  // Whatever else the machine does can only make a stop longer.
  return { choice: median(choices), longestTask: Math.min(...longestTasks) };
};

let measured;

/** Looks at five years of a market's prices. */
export const measureChart = (apps) => {
  measured ??= measure(apps);
  return measured;
};
