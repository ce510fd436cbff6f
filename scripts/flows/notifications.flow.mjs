import assert from 'node:assert/strict';
import { flow } from './flow.mjs';
import { logIn, typePin } from './logIn.mjs';

flow('a notification that was swiped away stays away', {}, async (page) => {
  const cards = page.getByTestId('notificationCard').locator('visible=true');
  await logIn(page);
  const first = cards.first();
  const text = await first.innerText();
  await page.waitForFunction(
    (card) => card.closest('[aria-hidden="true"]') === null,
    await first.elementHandle(),
  );
  const { x, y, width } = await first.boundingBox();
  await page.mouse.move(x + width / 2, y + 40);
  await page.mouse.down();
  await page.mouse.move(x - width / 2, y + 40, { steps: 10 });
  await page.mouse.up();
  await page.getByText(text.split('\n')[0]).first().waitFor({ state: 'detached' });

  // The tab bar beneath the stack stays in reach.
  await page.getByTestId('N5MenuTab').click();
  await page.getByTestId('MenuScene').waitFor();

  await page.reload();
  await typePin(page.getByTestId('PinLoginScene'), '1234');
  await cards.first().waitFor();
  assert.notEqual(await cards.first().innerText(), text);
});
