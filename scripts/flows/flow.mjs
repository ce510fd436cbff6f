// What a customer does in the built app, step by step, in a real browser.
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { launchBrowser } from '../lib/browser.mjs';
import { buildWeb, catalog } from '../lib/buildWeb.mjs';
import { demoEnvironment } from '../lib/demoEnvironment.mjs';
import { openPhone, phone } from '../lib/openPhone.mjs';
import { serve } from '../lib/serve.mjs';
import { takePicture, watchForFaults } from '../lib/watchPage.mjs';

const wide = { viewport: { width: 1280, height: 800 } };

let browser;
let appBuild;

// All flows of one test run use the same build, whatever happens to the sources meanwhile.
const getAppBuild = () => {
  appBuild ??= process.env.APP_BUILD ?? buildWeb();
  return appBuild;
};

before(async () => {
  browser = await launchBrowser();
});
after(() => browser?.close());

/** What is said is mostly shown as well, and would be found twice. */
const findTextsOnlyWhereShown = (page) => {
  const getByText = page.getByText.bind(page);
  const shown = page.locator(':not(#announcements *)');
  page.getByText = (...query) => getByText(...query).and(shown);
};

/**
 * One flow on a page of its own, with nothing stored. It fails when a step does, on an error in the
 * page and on a request to a foreign host; then a picture of the page lies in dist/flows.
 *
 * `country` is DK, FO, NO or SE; `isWide` opens a desktop window, where the app is in a phone frame;
 * `isCatalog` opens the component catalogue in place of the app.
 */
export const flow = (name, { country, isWide = false, isCatalog = false }, steps) => {
  const build = isCatalog ? () => buildWeb(catalog) : getAppBuild;
  // Not within the time of the flow.
  before(build);
  test(name, { timeout: 300_000 }, async () => {
    const server = await serve(await build(), { environment: demoEnvironment(country) });
    const context = await browser.newContext(isWide ? wide : phone);
    // On a busy machine a screen can take long to load.
    context.setDefaultTimeout(60_000);
    const faults = await watchForFaults(context, server.url);
    // The catalogue's pages are parts of screens, and don't reach to the edges of a phone.
    const page = await (isWide || isCatalog ? context.newPage() : openPhone(context));
    findTextsOnlyWhereShown(page);
    try {
      await page.goto(server.url);
      await steps(page);
    } catch (error) {
      faults.unshift(error.stack);
    }
    const picture = faults.length > 0 ? await takePicture(page, 'flows', name) : undefined;
    await context.close();
    server.close();
    assert.equal(faults.length, 0, `${faults.join('\n')}\npicture: ${picture}`);
  });
};
