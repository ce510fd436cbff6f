import { lookAt, runInPage } from './lookAt.mjs';

/** Accounts that show another balance than the bank has. Runs in the page. */
const compareWithBank = () => {
  const getDigits = (text) => text.replace(/\D/g, '');
  const rows = [...document.querySelectorAll('[data-testid="accountListElement"]')].map((row) =>
    // biome-ignore lint/performance/useDomNodeTextContent: only this keeps the lines apart
    row.innerText.split('\n').map(getDigits),
  );
  return window.bank.listAccounts().flatMap(({ accountName, accountNumber, accountBalance }) => {
    const balance = getDigits(accountBalance.balance.decimalValue.toFixed(2));
    const row = rows.find((lines) => lines.some((line) => line.endsWith(accountNumber)));
    return !row || row.includes(balance) ? [] : [`${accountName}: ${row}, not ${balance}`];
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
  let wrong = [];
  for (let second = 0; second < 10; second += 1) {
    await page.waitForTimeout(1000);
    wrong = await runInPage(page, compareWithBank);
    if (wrong.length === 0) break;
  }
  return wrong.map((text) => `wrong balance: ${text}`);
};
