import assert from 'node:assert/strict';
import { flow } from './flow.mjs';

const waitForScreen = (app) => app.getByRole('button').first().waitFor();

const findPhone = async (page) => (await page.waitForSelector('#phone')).contentFrame();

flow('the app opens and shows something to press', {}, waitForScreen);

flow(
  'a wide window shows the app in a phone and keeps its history',
  { isWide: true },
  async (page) => {
    let app = await findPhone(page);
    await waitForScreen(app);
    assert.equal(await app.evaluate(() => innerWidth), 390);

    await app.evaluate(() => history.pushState({ step: 2 }, '', '/second'));
    await page.reload();
    app = await findPhone(page);
    await waitForScreen(app);
    assert.equal(await app.evaluate(() => location.pathname), '/second');

    await page.goBack();
    await app.waitForFunction(() => location.pathname === '/');
    await page.goForward();
    await app.waitForFunction(() => location.pathname === '/second' && history.state.step === 2);
  },
);
