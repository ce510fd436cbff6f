import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';

flow('a customer finds a security by its name and opens it', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5InvestmentOverview').click();
  await page.getByPlaceholder('Søg værdipapirer').fill('sverige index');
  await page.getByText('Havtorn Sverige Index').last().click();
  await page.getByText('ISIN: SE0090031004').waitFor();
});
