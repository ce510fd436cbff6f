import { logIn } from '../flows/logIn.mjs';
import { measureScrolling } from './scrolling.mjs';

/** The first is open. */
const tabs = [
  { name: 'holdings', row: '[role="button"]:has-text("Kurs")' },
  { name: 'orders', tab: 'Ordrer', row: '[role="button"]:has-text("Udløbsdato")' },
  { name: 'transactions', tab: 'Posteringer', row: '[role="button"]:has-text("stk.")' },
];

const measure = async ({ openPage, longListsApp }) => {
  const page = await openPage(longListsApp);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByText('Frit depot').first().click();
  const measured = {};
  for (const { name, tab, row } of tabs) {
    if (tab) {
      await page.getByRole('button', { name: tab }).click();
    }
    await page.locator(row).locator('visible=true').first().waitFor();
    measured[name] = await measureScrolling(page, row, 300);
  }
  await page.context().close();
  return measured;
};

let measured;

/** Scrolls 1,000 holdings, then 1,000 orders and transactions, which come page by page. */
export const measureCustody = (apps) => {
  measured ??= measure(apps);
  return measured;
};
