// What a customer does in the built app, step by step, in a real browser.
import assert from 'node:assert/strict';
import { mkdir } from 'node:fs/promises';
import path from 'node:path';
import { after, before, test } from 'node:test';
import { launchBrowser } from '../lib/browser.mjs';
import { buildWeb } from '../lib/buildWeb.mjs';
import { demoEnvironment } from '../lib/demoEnvironment.mjs';
import { root } from '../lib/project.mjs';
import { serve } from '../lib/serve.mjs';

const phone = { viewport: { width: 390, height: 844 }, hasTouch: true };
const wide = { viewport: { width: 1280, height: 800 } };

let browser;
let build;

before(async () => {
  // All flows of one test run use the same build, whatever happens to the sources meanwhile.
  build = process.env.APP_BUILD ?? (await buildWeb());
  browser = await launchBrowser();
});
after(() => browser?.close());

const watchForFaults = async (context, url) => {
  const faults = [];
  context.on('weberror', (event) => faults.push(`error: ${event.error().stack}`));
  context.on('console', (message) => {
    if (message.type() === 'error') {
      faults.push(`console: ${message.text()}`);
    }
  });
  await context.route(
    (address) => /^(https?|wss?):$/.test(address.protocol) && address.origin !== url,
    (route) => {
      faults.push(`request to a foreign host: ${route.request().url()}`);
      return route.abort();
    },
  );
  return faults;
};

const takePicture = async (page, name) => {
  const folder = path.join(root, 'dist/flows');
  const file = path.join(folder, `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`);
  await mkdir(folder, { recursive: true });
  await page.screenshot({ path: file });
  return file;
};

/**
 * One flow on a page of its own, with nothing stored. It fails when a step does, on an error in the
 * page and on a request to a foreign host; then a picture of the page lies in dist/flows.
 *
 * `country` is DK, FO, NO or SE; `isWide` opens a desktop window, where the app is in a phone frame.
 */
export const flow = (name, { country, isWide = false }, steps) =>
  test(name, { timeout: 300_000 }, async () => {
    const server = await serve(build, { environment: demoEnvironment(country) });
    const context = await browser.newContext(isWide ? wide : phone);
    // On a busy machine a screen can take long to load.
    context.setDefaultTimeout(30_000);
    const faults = await watchForFaults(context, server.url);
    const page = await context.newPage();
    try {
      await page.goto(server.url);
      await steps(page);
    } catch (error) {
      faults.unshift(error.stack);
    }
    const picture = faults.length > 0 ? await takePicture(page, name) : undefined;
    await context.close();
    server.close();
    assert.equal(faults.length, 0, `${faults.join('\n')}\npicture: ${picture}`);
  });
