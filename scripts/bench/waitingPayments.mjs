import { logIn } from '../flows/logIn.mjs';
import { measureScrolling } from './scrolling.mjs';

const payment = '[data-testid="paymentList"] [role="checkbox"]';

/** How many rows are drawn anew when the customer selects one more. */
const countRowsOfSelection = async (page) => {
  const boxes = page.locator(payment);
  // The first one opens the buttons for what is selected.
  await boxes.nth(0).click();
  await page.waitForTimeout(1000);
  await page.evaluate(() => window.drawnRows.clear());
  await boxes.nth(2).click();
  await page.waitForTimeout(1000);
  return page.evaluate(() => window.drawnRows.size);
};

const measure = async ({ openPage, longListsApp }) => {
  const page = await openPage(longListsApp);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  await page.getByTestId('N5ActionCenterTab').click();
  await page.getByTestId('paymentButton').click();
  await page.locator(payment).first().waitFor();
  await page.waitForTimeout(2000);
  const rowsOfSelection = await countRowsOfSelection(page);
  const scrolling = await measureScrolling(page, payment, 300);
  await page.context().close();
  return { ...scrolling, rowsOfSelection };
};

let measured;

/** Selects two of 500 payments that wait for approval, then scrolls them. */
export const measureWaitingPayments = (apps) => {
  measured ??= measure(apps);
  return measured;
};
