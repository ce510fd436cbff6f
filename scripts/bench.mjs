// Measures the built app against its budgets, which are in bench/budgets.mjs.
// usage: npm run bench
import { budgets } from './bench/budgets.mjs';
import { launchBrowser } from './lib/browser.mjs';
import { buildWeb } from './lib/buildWeb.mjs';
import { demoEnvironment } from './lib/demoEnvironment.mjs';
import { serve } from './lib/serve.mjs';

const slowDown = 4;

const startServer = async (build) => serve(await build, { environment: demoEnvironment() });

const app = await startServer(buildWeb());
const emptyApp = await startServer(
  buildWeb({ name: 'empty', entry: 'scripts/bench/emptyApp.jsx' }),
);
const longListsApp = await startServer(
  buildWeb({ name: 'long-lists', entry: 'scripts/bench/longListsApp.js' }),
);
const browser = await launchBrowser();

const openPage = async ({ url }, options) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    // The download is counted as most servers send it.
    extraHTTPHeaders: { 'Accept-Encoding': 'gzip' },
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.goto(url, options);
  return page;
};

const rows = [];
for (const { name, limit, unit, measure } of budgets) {
  const value = await measure({ openPage, app, emptyApp, longListsApp });
  rows.push({
    budget: name,
    measured: Number(value.toPrecision(3)),
    limit,
    unit,
    result: value <= limit ? 'ok' : 'OVER',
  });
}
console.table(rows);
process.exitCode = rows.some(({ result }) => result === 'OVER') ? 1 : 0;

await browser.close();
app.close();
emptyApp.close();
longListsApp.close();
