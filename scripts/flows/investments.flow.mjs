import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';
import { swipeToApprove } from './swipeToApprove.mjs';

/** Screens beneath the open one have buttons of the same names. */
const press = (page, name) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last().click();

flow('a customer finds a security by its name and opens it', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByPlaceholder('Søg værdipapirer').fill('sverige index');
  await page.getByText('Havtorn Sverige Index').last().click();
  await page.getByText('ISIN: SE0090031004').waitFor();
});

flow('an order at a limit waits among the orders until it is deleted', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByText('Frit depot').first().click();
  await press(page, /Egelys Energi/);
  await press(page, 'Køb');
  await page.getByTestId('panelHeaderTradePanelCustodyAccount').click();
  await press(page, /7024183300/);
  await press(page, 'Marked med limit');
  await press(page, '+1');
  await press(page, 'Køb');
  await swipeToApprove(page);
  await page.getByText('Ordren er modtaget').waitFor();
  await page.getByTestId('swipeToApproveSuccessButtonId').click();

  await page.goBack();
  await press(page, 'Ordrer');
  const order = page.getByRole('button', { name: /1 stk.*Køb.*Egelys Energi/ });
  await order.waitFor();
  // The latest order is the first. A click of the mouse would scroll to it while the pages still slide,
  // and stop them half-way.
  await page.getByRole('button', { name: 'Handlinger' }).first().dispatchEvent('click');
  await page.getByText('Slet', { exact: true }).click();
  await order.waitFor({ state: 'detached' });
});

flow('a mouse swipes to the card beside the first, and presses it', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByText('7024183318').hover();
  await page.mouse.down();
  await page.mouse.move(40, 210, { steps: 10 });
  await page.mouse.up();
  // The cards come to rest.
  await page.waitForTimeout(1000);
  await page.mouse.click(195, 210);
  await page.getByRole('button', { name: /Egelys Energi/ }).waitFor();
});
