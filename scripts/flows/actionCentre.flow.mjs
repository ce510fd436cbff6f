import assert from 'node:assert/strict';
import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';
import { swipeToApprove } from './swipeToApprove.mjs';

const openTile = async (page, testId) => {
  await page.getByTestId('N5ActionCenterTab').click();
  await page.getByTestId(testId).click();
};

const waitForCount = (page, testId, count) =>
  page.getByTestId(testId).getByText(count, { exact: true }).waitFor();

flow('approved payments leave the outbox, and a refused one stays there', {}, async (page) => {
  await logIn(page);
  await page.getByTestId('N5ActionCenterTab').click();
  await waitForCount(page, 'paymentButton', '8');
  await page.getByTestId('paymentButton').click();
  await page.getByText('Vælg alle').click();
  await page.getByText('Godkend 4 valgte').click();
  await swipeToApprove(page);
  await page.getByText('3 Gennemført', { exact: true }).waitFor();
  await page.getByText('Der er ikke penge nok på kontoen').waitFor();
  await page.getByTestId('swipeToApproveSuccessButtonId').click();
  await page.getByText('3 Gennemført', { exact: true }).waitFor({ state: 'detached' });

  const list = page.getByTestId('paymentList');
  await list.getByText('Afvist').nth(1).waitFor();
  assert.equal(await list.getByRole('checkbox').count(), 1);
  await page.getByTestId('N5ActionCenterTab').click();
  await waitForCount(page, 'paymentButton', '5');
});

flow('papers are signed when the customer signs them, not when they leave', {}, async (page) => {
  const papers = page.getByTestId('documentsList').getByRole('checkbox');
  await logIn(page);
  await openTile(page, 'documentsButton');
  await papers.first().click();
  await page.getByText('Underskriv valgte').click();
  const title = page.locator('iframe').contentFrame().getByText('Låneaftale, nyt køkken');
  await title.waitFor();
  await page.getByTestId('closeOverlayButton').click();
  await title.waitFor({ state: 'detached' });
  assert.equal(await papers.count(), 2);

  await page.getByText('Underskriv valgte').click();
  await title.waitFor();
  await title.waitFor({ state: 'detached' });
  await page.getByText('Låneaftale, nyt køkken').waitFor({ state: 'detached' });
  assert.equal(await papers.count(), 1);
});
