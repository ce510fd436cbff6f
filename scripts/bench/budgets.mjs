// What the app may cost. Each budget measures in a browser with a processor slowed down four times;
// `openPage` gives a fresh page with nothing stored. Take the median of several times. Milliseconds count
// on a machine that does nothing else: they lie about a fifth above what they were on eight cores.

import { measureAccountList } from './accountList.mjs';
import { measureChart } from './chart.mjs';
import { measureCustody } from './custody.mjs';
import { measureLongAccount } from './longAccount.mjs';
import { median } from './median.mjs';
import { measurePayment } from './payment.mjs';
import { measureVisits } from './visits.mjs';
import { measureWaitingPayments } from './waitingPayments.mjs';

const runs = 21;

/**
 * Milliseconds from the request to the first text or picture. The browser notes them by itself: a
 * script that waits in the page is compiled there too, in both apps, and makes them more alike.
 */
const measureStart = async (openPage, build) => {
  const page = await openPage(build, { waitUntil: 'networkidle' });
  const time = await page.evaluate(
    () =>
      new Promise((resolve) => {
        new PerformanceObserver((list) => {
          const [paint] = list.getEntriesByName('first-contentful-paint');
          if (paint) {
            resolve(paint.startTime);
          }
        }).observe({ type: 'paint', buffered: true });
      }),
  );
  await page.context().close();
  return time;
};

/** Machines differ and are noisy, so both apps are opened in turns and compared. */
const compareStart = async ({ openPage, app, emptyApp }) => {
  const times = { app: [], emptyApp: [] };
  for (let run = 0; run < runs; run += 1) {
    times.app.push(await measureStart(openPage, app));
    times.emptyApp.push(await measureStart(openPage, emptyApp));
  }
  return median(times.app) / median(times.emptyApp);
};

/** Everything that is loaded until the page is quiet, compressed, fonts and pictures included. */
const measureDownload = async ({ openPage, app }) => {
  const page = await openPage(app, { waitUntil: 'networkidle' });
  const sizes = await page.evaluate(() =>
    [
      ...performance.getEntriesByType('navigation'),
      ...performance.getEntriesByType('resource'),
    ].map(({ encodedBodySize }) => encodedBodySize),
  );
  await page.context().close();
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
};

export const budgets = [
  {
    name: 'start, compared with an almost empty app',
    // What storage, overlays, fonts and the first screen's own code cost: without them all, it would be
    // a tenth less.
    limit: 1.7,
    unit: 'times',
    measure: compareStart,
  },
  {
    name: 'PIN typed, to the home scene with its data',
    // The demo's bank takes 600 of them: three answers that need each other.
    limit: 1400,
    unit: 'ms',
    measure: async (apps) => (await measureVisits(apps)).login,
  },
  {
    name: 'a scene at its first visit',
    limit: 600,
    unit: 'ms',
    measure: async (apps) => (await measureVisits(apps)).newScene,
  },
  {
    name: 'a scene visited before',
    limit: 350,
    unit: 'ms',
    measure: async (apps) => (await measureVisits(apps)).visitedScene,
  },
  { name: 'first download, compressed', limit: 575, unit: 'kB', measure: measureDownload },
  {
    name: 'rows drawn of 1,000 bookings',
    limit: 30,
    unit: 'rows',
    measure: async (apps) => (await measureLongAccount(apps)).rows,
  },
  {
    name: 'longest stop while they scroll',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureLongAccount(apps)).longestTask,
  },
  {
    name: 'rows drawn of 1,000 accounts',
    limit: 55,
    unit: 'rows',
    measure: async (apps) => (await measureAccountList(apps)).rows,
  },
  {
    name: 'longest stop while the accounts scroll',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureAccountList(apps)).longestTask,
  },
  {
    name: 'rows drawn when one account changes',
    limit: 1,
    unit: 'rows',
    measure: async (apps) => (await measureAccountList(apps)).rowsOfChange,
  },
  {
    name: 'rows drawn of 500 waiting payments',
    limit: 20,
    unit: 'rows',
    measure: async (apps) => (await measureWaitingPayments(apps)).rows,
  },
  {
    name: 'longest stop while the waiting payments scroll',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureWaitingPayments(apps)).longestTask,
  },
  {
    name: 'rows drawn when one waiting payment is selected',
    limit: 1,
    unit: 'rows',
    measure: async (apps) => (await measureWaitingPayments(apps)).rowsOfSelection,
  },
  {
    name: 'rows drawn of 1,000 holdings',
    limit: 20,
    unit: 'rows',
    measure: async (apps) => (await measureCustody(apps)).holdings.rows,
  },
  {
    name: 'longest stop while the holdings scroll',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureCustody(apps)).holdings.longestTask,
  },
  {
    name: 'longest stop while orders come page by page',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureCustody(apps)).orders.longestTask,
  },
  {
    name: 'longest stop while their transactions do',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureCustody(apps)).transactions.longestTask,
  },
  {
    name: 'a tap on the way through a payment, to the first answer',
    limit: 75,
    unit: 'ms',
    measure: measurePayment,
  },
  {
    name: 'a tap for five years of prices, to the first answer',
    limit: 75,
    unit: 'ms',
    measure: async (apps) => (await measureChart(apps)).choice,
  },
  {
    name: 'longest stop while a finger goes over their chart',
    limit: 50,
    unit: 'ms',
    measure: async (apps) => (await measureChart(apps)).longestTask,
  },
];
