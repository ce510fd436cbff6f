import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';
import { swipeToApprove } from './swipeToApprove.mjs';

const IBAN = 'BE19 0000 0123 4567';

const press = (page, name) => page.getByRole('button', { name }).last().click();

const enterAccount = async (page) => {
  await press(page, /^IBAN/);
  await page.getByLabel('IBAN eller kontonummer').last().fill(IBAN);
  await press(page, 'Anvend');
};

const enterReceiver = async (page) => {
  await press(page, /^Modtager/);
  await page.getByLabel('Modtagers navn').fill('Havenkeramiek');
  await page.getByLabel('Adresse').first().fill('Kaaistraat 12');
  await press(page, /^Vælg land/);
  await page.getByRole('button', { name: 'Angola' }).hover();
  await page.mouse.wheel(0, 800);
  await press(page, 'Belgium');
  await press(page, 'Anvend');
  await press(page, /^Meddelelse til modtager/);
  await page.getByLabel('Meddelelse til modtager').last().fill('Factuur 2207');
  await press(page, 'Godkend');
};

flow(
  'a payment abroad is saved with all its details, and made later',
  { country: 'NO' },
  async (page) => {
    await logIn(page);
    await page.getByTestId('quickAccessButton').click();
    await page.getByText('Udland').click();
    for (const key of ['1', '5', '0']) {
      await page.getByTestId(`numKeyboard${key}`).click();
    }
    await press(page, 'Næste');
    await page.getByTestId('AccountFrom-accountListTarnOption-0').first().click();
    await enterAccount(page);
    // With the fees.
    await page.getByText('250,00 NOK').waitFor();
    await page.getByTestId('panelHeaderRecipientInfo').click();
    await enterReceiver(page);
    await page.getByTestId('panelHeaderApprove').click();
    await page.getByRole('switch').last().click();
    await press(page, 'Gem');
    await page.getByTestId('swipeToApproveSuccessButtonId').click();

    await page.getByTestId('N5ActionCenterTab').click();
    await press(page, /^Betalinger/);
    await press(page, new RegExp(`^Vælg, .*${IBAN}`));
    await page.getByText('Redigér').click();
    for (const detail of ['Havenkeramiek', 'Kaaistraat 12', 'Belgium', 'Factuur 2207']) {
      await page.getByText(detail).first().waitFor();
    }
    await page.getByTestId('panelHeaderApprove').click();
    await swipeToApprove(page);
    // The form has it too, under the receipt.
    await page.getByText('150,00 kr').nth(1).waitFor();
    await page.getByTestId('swipeToApproveSuccessButtonId').click();
    await page.getByText(IBAN).waitFor({ state: 'detached' });
  },
);
