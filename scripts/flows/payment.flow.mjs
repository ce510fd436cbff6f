import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';
import { swipeToApprove } from './swipeToApprove.mjs';

/** The customer's own accounts come first, then those at other banks. */
const findAccount = (page, name) =>
  page.getByRole('button', { name: new RegExp(`^${name}.*Kontonummer`) }).first();

const openAccounts = (page) => page.getByTestId('N5FinancialOverviewTab').click();

const readBalance = async (page, name) => {
  const [balance] = (await findAccount(page, name).innerText()).match(/-?[\d.]+,\d\d/);
  return Number(balance.replaceAll('.', '').replace(',', '.'));
};

const waitForBalance = (page, name, balance) => {
  const text = balance.toLocaleString('da-DK', { minimumFractionDigits: 2 });
  return findAccount(page, name).getByText(text).first().waitFor();
};

/** The app has fetched what the customer signs with by then, though it wasn't needed yet. */
const stopFetchingCode = async (page) => {
  await page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => name.includes('/SigningScene-')),
  );
  await page.context().route('**/*.js', (route) => route.abort());
};

flow('money moves to another account once the customer has signed', {}, async (page) => {
  await logIn(page);
  await openAccounts(page);
  const salary = await readBalance(page, 'Lønkonto');
  const bills = await readBalance(page, 'Budgetkonto');

  await page.getByTestId('quickAccessButton').click();
  for (const key of ['1', '2', '5']) {
    await page.getByTestId(`numKeyboard${key}`).click();
  }
  await page.getByTestId('next').first().click();
  await page.getByTestId('AccountFrom-accountListTarnOption-0').first().click();
  await page.getByTestId('AccountTo-accountListTarnOption-1').first().click();
  await page.getByText('Til Budgetkonto').waitFor();
  await stopFetchingCode(page);
  await swipeToApprove(page);
  // The form has it too, under the receipt.
  await page.getByText('125,00 kr.').nth(1).waitFor();
  // The second press must not open the tab beneath.
  await page.getByTestId('swipeToApproveSuccessButtonId').dblclick({ delay: 100 });

  await waitForBalance(page, 'Lønkonto', salary - 125);
  await waitForBalance(page, 'Budgetkonto', bills + 125);
});
