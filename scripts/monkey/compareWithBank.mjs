import { isDoor, isTab, lookAt, runInPage } from './lookAt.mjs';

const wayOut = /closeOverlay|SuccessButton|dismiss|accept|^luk$/i;

/** Accounts whose balance, beside their number, isn't that of the bank. Runs in the page. */
const findWrongBalances = () => {
  const getDigits = (text) => text.replace(/\D/g, '');
  // biome-ignore lint/performance/useDomNodeTextContent: only this keeps the lines apart
  const lines = document.body.innerText.split('\n').map(getDigits);
  return window.bank.listAccounts().flatMap(({ accountName, accountNumber, accountBalance }) => {
    const place = lines.findIndex((line) => line.endsWith(accountNumber));
    const shown = lines.slice(Math.max(place - 1, 0), place + 2);
    // Some lists tell what is left to spend instead.
    const [balance, disposable] = [accountBalance.balance, accountBalance.balanceDisposable].map(
      ({ decimalValue }) => getDigits(decimalValue.toFixed(2)),
    );
    return place < 0 || shown.includes(balance) || shown.includes(disposable)
      ? []
      : [`${accountName}: ${shown}, not ${balance}`];
  });
};

const calmTheBank = () => {
  window.bank.isCalm = true;
};

/** Closes what lies above the tabs. */
const leaveOverlays = async (page) => {
  for (let step = 0; step < 8; step += 1) {
    const seen = await lookAt(page);
    if (isDoor(seen) || seen.controls.some(isTab)) {
      return;
    }
    const exit = seen.controls.find(({ name }) => wayOut.test(name));
    if (exit) {
      await page.mouse.click(exit.x, exit.y);
    }
    await page.waitForTimeout(1500);
  }
};

/** Whether the way there is free. */
const openTab = async (page, tabName) => {
  const { controls } = await lookAt(page);
  const tab = controls.find(({ name }) => name === tabName);
  if (!tab) {
    return false;
  }
  await page.mouse.click(tab.x, tab.y);
  await page.waitForTimeout(4000);
  return true;
};

const compareBalances = async (page) => {
  if (!(await openTab(page, 'N#FinancialOverviewTab'))) {
    return [];
  }
  let wrong = [];
  // After a silence the app asks the bank again in a while.
  for (let second = 0; second < 25; second += 1) {
    wrong = await runInPage(page, findWrongBalances);
    if (wrong.length === 0) {
      break;
    }
    await page.waitForTimeout(1000);
  }
  return wrong.map((text) => `wrong balance: ${text}`);
};

/** The number of payments that wait, beside how many are listed. */
const compareOutbox = async (page) => {
  const tile = page.getByTestId('paymentButton').locator('visible=true');
  if (!(await openTab(page, 'N#ActionCenterTab')) || !(await tile.isVisible())) {
    return [];
  }
  await tile.click();
  await page.waitForTimeout(4000);
  const outbox = page.getByTestId('OutboxPaymentScene');
  const listed = await outbox.getByRole('button', { name: /^Vælg,/ }).count();
  const expected = listed > 10 ? '10+' : String(listed);
  await page.goBack();
  let number;
  for (let second = 0; second < 10; second += 1) {
    await page.waitForTimeout(1000);
    number = (await tile.innerText()).match(/\d+\+?/)?.[0] ?? '0';
    if (number === expected) {
      return [];
    }
  }
  return [`the outbox says ${number} and lists ${listed}`];
};

/** Looks at the accounts and at the outbox, once the bank is calm. */
export const compareWithBank = async (page) => {
  await runInPage(page, calmTheBank);
  await leaveOverlays(page);
  return [...(await compareBalances(page)), ...(await compareOutbox(page))];
};
