import assert from 'node:assert/strict';
import { flow } from './flow.mjs';

/** The demo's bank has answered by then, and what it says is drawn. */
const ANSWERS_DRAWN = 300;

flow('every page of the component catalogue opens', { isCatalog: true }, async (page) => {
  // This browser has no camera for those that ask for one.
  await page.addLocatorHandler(page.getByText('Ikke nu'), (refusal) => refusal.click());
  const rows = page.getByRole('button');
  await rows.first().waitFor();
  const titles = await rows.allInnerTexts();
  assert.ok(titles.length > 60, `The index has ${titles.length} pages`);
  for (const title of titles) {
    await rows.getByText(title, { exact: true }).click();
    await page.waitForURL((url) => url.pathname !== '/');
    await page.getByTestId('SceneLoading').waitFor({ state: 'detached' });
    await page.waitForTimeout(ANSWERS_DRAWN);
    await page.goBack();
    await page.waitForURL((url) => url.pathname === '/');
  }
});
