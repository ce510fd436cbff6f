import { lookAt, runInPage } from './lookAt.mjs';

/** Accounts whose balance, beside their number, isn't that of the bank. Runs in the page. */
const compareWithBank = () => {
  const getDigits = (text) => text.replace(/\D/g, '');
  // biome-ignore lint/performance/useDomNodeTextContent: only this keeps the lines apart
  const lines = document.body.innerText.split('\n').map(getDigits);
  return window.bank.listAccounts().flatMap(({ accountName, accountNumber, accountBalance }) => {
    const place = lines.findIndex((line) => line.endsWith(accountNumber));
    const shown = lines.slice(Math.max(place - 1, 0), place + 2);
    const balance = getDigits(accountBalance.balance.decimalValue.toFixed(2));
    return place < 0 || shown.includes(balance) ? [] : [`${accountName}: ${shown}, not ${balance}`];
  });
};

const calmTheBank = () => {
  window.bank.isCalm = true;
};

/** Opens the accounts, if the way to them is free. */
export const findWrongBalances = async (page) => {
  await runInPage(page, calmTheBank);
  const { controls } = await lookAt(page);
  const tab = controls.find(({ name }) => name === 'N#FinancialOverviewTab');
  if (!tab) return [];
  await page.mouse.click(tab.x, tab.y);
  await page.waitForTimeout(3000);
  let wrong = [];
  for (let second = 0; second < 10; second += 1) {
    await page.waitForTimeout(1000);
    wrong = await runInPage(page, compareWithBank);
    if (wrong.length === 0) break;
  }
  return wrong.map((text) => `wrong balance: ${text}`);
};
