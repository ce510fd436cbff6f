import assert from 'node:assert/strict';
import { flow } from './flow.mjs';
import { enterDemo, logIn } from './logIn.mjs';

/** Of the element with the focus: what it is called, and whether a customer sees where they are. */
const readFocus = (page) =>
  page.evaluate(() => {
    const element = document.activeElement;
    if (element === document.body) {
      return { name: 'nothing', isSeen: false, isControl: false };
    }
    const { x, y, width, height } = element.getBoundingClientRect();
    const isInWindow = x + width > 0 && x < innerWidth && y + height > 0 && y < innerHeight;
    return {
      // What has come up takes the focus, but can't be pressed.
      isControl: element.tabIndex >= 0,
      name: `${element.dataset.testid ?? ''} ${element.ariaLabel ?? element.textContent}`,
      isSeen:
        isInWindow &&
        element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        getComputedStyle(element).outlineStyle !== 'none',
    };
  });

/** What has the focus may still be on its way in. */
const waitUntilSeen = async (page, name) => {
  for (let attempt = 0; attempt < 50; attempt += 1) {
    if ((await readFocus(page)).isSeen) {
      return;
    }
    await page.waitForTimeout(100);
  }
  assert.fail(`The focus on "${name}" can't be seen.`);
};

const MOST_STEPS = 60;

/** Goes on with Tab until the focus is there, and presses it. */
const press = async (page, name, key = 'Enter') => {
  const passed = [];
  while (passed.length < MOST_STEPS) {
    const focus = await readFocus(page);
    if (focus.isControl && name.test(focus.name)) {
      await waitUntilSeen(page, focus.name);
      await page.keyboard.press(key);
      // Until the next frame, a control takes further presses for the same one.
      await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 20)));
      return;
    }
    assert.ok(!focus.isControl || focus.name.trim(), `No name has what follows ${passed.at(-1)}.`);
    passed.push(focus.name);
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard doesn't reach ${name}, only:\n${passed.join('\n')}`);
};

flow('the keyboard alone logs in, pays and approves', {}, async (page) => {
  await enterDemo(page);
  await page.reload();
  await page.getByTestId('PinLoginScene').waitFor();
  for (const digit of '1234') {
    await press(page, new RegExp(`numKeyboard${digit}`));
  }
  const promotion = page.getByTestId('PromotionOverlayScene');
  await promotion.waitFor();
  await press(page, /closeOverlayButton/);
  await promotion.waitFor({ state: 'detached' });

  await press(page, /quickAccessButton/);
  await page.getByTestId('numKeyboard1').waitFor();
  for (const digit of '125') {
    await press(page, new RegExp(`numKeyboard${digit}`), 'Space');
  }
  await press(page, /Næste/);
  await press(page, /AccountFrom-accountListTarnOption-0/);
  await press(page, /AccountTo-accountListTarnOption-1/);
  await page.getByText('Tekst til modtager').waitFor();
  await press(page, /^ Godkend/);
  // The form has it too, under the receipt.
  await page.getByText('125,00 kr.').nth(1).waitFor();
  await press(page, /swipeToApproveSuccessButtonId/);

  await press(page, /N5ActionCenterTab/);
  await press(page, /paymentButton/);
  await press(page, /^ Overførsel.* 1.250,00/, 'Space');
  await press(page, /Fravælg alle/);
  await press(page, /Vælg alle/);
  await press(page, /Godkend 4 valgte/);
  // They are read anew before.
  await page.getByTestId('OutboxPaymentApproveScene').waitFor();
  await press(page, /^ Godkend/);
  await page.getByText('3 Gennemført', { exact: true }).waitFor();
});

flow('the keyboard opens a choice, leaves it, and goes on where it was', {}, async (page) => {
  await logIn(page);
  await press(page, /N5FinancialOverviewTab/);
  await press(page, /Lønkonto.*Kontonummer/);
  await press(page, /futurePaymentButton/);
  // It can't be pressed while the payments are read.
  await page.getByRole('button', { name: 'Skjul kommende betalinger' }).waitFor();
  await page.waitForFunction(() => document.activeElement.dataset.testid === 'futurePaymentButton');
  await press(page, /dotMenu/);
  const choice = page.getByText('Vælg posteringer');
  await choice.waitFor();
  // Has this name as long as it has the focus, and is read out.
  await page.getByRole('group', { name: 'Muligheder' }).waitFor();
  await page.keyboard.press('Tab');
  const { name } = await readFocus(page);
  assert.match(name, /Luk/);

  await page.keyboard.press('Escape');
  await choice.waitFor({ state: 'detached' });
  assert.match((await readFocus(page)).name, /dotMenu/);
  await page.keyboard.press('Escape');
  await page.getByTestId('dotMenu').waitFor({ state: 'detached' });

  await press(page, /N5MenuTab/);
  await press(page, /logoutButton/);
  const question = page.getByRole('dialog');
  await question.waitFor();
  await page.keyboard.press('Escape');
  await question.waitFor({ state: 'detached' });
  assert.match((await readFocus(page)).name, /logoutButton/);
});

flow('the keyboard goes on in the question that a choice leads to', {}, async (page) => {
  await logIn(page);
  await press(page, /Gemte modtagere/);
  await press(page, /Muligheder/);
  await press(page, /^Delete/);
  // Over the choice, which stays.
  await page.getByRole('dialog', { name: 'Slet modtager' }).and(page.locator(':focus')).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  assert.match((await readFocus(page)).name, /Muligheder/);
});

flow('the keyboard brings back the top of the home screen', {}, async (page) => {
  await logIn(page);
  await page
    .getByText('Kontakt banken')
    .first()
    .evaluate((title) => title.scrollIntoView());
  await page.waitForFunction(
    () => document.querySelector('[aria-label="Skift bruger"]').getBoundingClientRect().bottom < 0,
  );
  await page.keyboard.press('Tab');
  const { name } = await readFocus(page);
  assert.match(name, /Skift bruger/);
  await waitUntilSeen(page, name);
});

flow('typing presses the keys that the app draws', {}, async (page) => {
  await enterDemo(page);
  await page.reload();
  await page.getByTestId('PinLoginScene').waitFor();
  await page.keyboard.type('1234');
  await page.getByTestId('closeOverlayButton').click();
  await page.getByTestId('quickAccessButton').click();
  await page.getByTestId('numKeyboard1').waitFor();
  await page.keyboard.type('12,75');
  await page.keyboard.press('Backspace');
  await page.getByLabel('12,7 kr.').waitFor();

  // A busy page gets all at once what was typed every 50 ms.
  const session = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  const keys = [...Array(4).fill('Backspace'), ...'5000'];
  await Promise.all(
    keys.map((key, index) =>
      session.send('Input.dispatchKeyEvent', {
        type: 'keyDown',
        key,
        timestamp: start + 0.05 * index,
      }),
    ),
  );
  await page.getByLabel('5.000 kr.').waitFor();
});
