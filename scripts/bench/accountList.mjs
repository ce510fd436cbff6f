import { logIn } from '../flows/logIn.mjs';
import { measureScrolling } from './scrolling.mjs';

export const account = '[role="button"][aria-label*="Kontonummer"]';

export const openAccounts = async ({ openPage, longListsApp }) => {
  const page = await openPage(longListsApp);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  await page.getByTestId('N5FinancialOverviewTab').click();
  await page.locator(account).first().waitFor();
  return page;
};

/** How many rows are drawn anew when the bank gives another name for the first account. */
const countRowsOfChange = async (page) => {
  const name = 'Changed account';
  await page.evaluate((accountName) => window.renameFirstAccount(accountName), name);
  await page.locator(account).getByText(name).waitFor();
  // Others may follow.
  await page.waitForTimeout(1000);
  return page.evaluate(() => window.drawnRows.size);
};

const measure = async (apps) => {
  const page = await openAccounts(apps);
  await page.waitForTimeout(2000);
  const rowsOfChange = await countRowsOfChange(page);
  const scrolling = await measureScrolling(page, account, 300);
  await page.context().close();
  return { ...scrolling, rowsOfChange };
};

let measured;

/** Changes one of 1,000 accounts, then scrolls them. */
export const measureAccountList = (apps) => {
  measured ??= measure(apps);
  return measured;
};
