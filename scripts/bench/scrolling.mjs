const runs = 7;
const steps = 15;

export const watchTasks = () => {
  window.longestTask = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      window.longestTask = Math.max(window.longestTask, duration);
    }
  }).observe({ type: 'longtask' });
};

/** Browsers tell only of tasks from 50 ms on. */
export const takeLongestTask = () => {
  const { longestTask } = window;
  window.longestTask = 0;
  return longestTask;
};

/** Scrolls a list by `distance` at a time: how many rows are in the page, and how long it stands still. */
export const measureScrolling = async (page, row, distance) => {
  await page.mouse.move(150, 500);
  await page.waitForTimeout(2000);
  await page.evaluate(watchTasks);
  let rows = 0;
  const longestTasks = [];
  for (let run = 0; run < runs; run += 1) {
    for (let step = 0; step < steps; step += 1) {
      await page.mouse.wheel(0, distance);
      await page.waitForTimeout(50);
      rows = Math.max(rows, await page.locator(row).count());
    }
    longestTasks.push(await page.evaluate(takeLongestTask));
  }
  // Whatever else the machine does can only make it longer.
  return { rows, longestTask: Math.min(...longestTasks) };
};
