import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';

flow('a customer answers the bank and attaches a paper', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5ActionCenterTab').click();
  await page.getByTestId('messagesButton').click();
  await page.getByText('Lån til nyt køkken').click();
  await page.getByText('Lånetilbud.pdf').waitFor();

  await page.getByRole('textbox').click();
  await page.keyboard.type('Det lyder godt. Jeg sender min seneste lønseddel med');
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Vedhæft' }).click();
  await page.getByText('Vedhæft dokument').click();
  const payslip = {
    name: 'Lønseddel.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF'),
  };
  await (await picker).setFiles(payslip);
  await page.getByRole('button', { name: 'Godkend' }).click();
  await page.getByRole('button', { name: 'Lønseddel.pdf', exact: true }).waitFor();

  await page.getByTestId('closeOverlayButton').click();
  await page.getByTestId('CommunicationEntryScene').getByText('Det lyder godt.').waitFor();
});
