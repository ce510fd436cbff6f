import assert from 'node:assert/strict';
import { countries } from '../lib/demoEnvironment.mjs';
import { flow } from './flow.mjs';

for (const country of countries) {
  flow(`terms and introduction are shown once (${country})`, { country }, async (page) => {
    const terms = page.getByTestId('TermsScene');
    const introduction = page.getByTestId('OnboardingScene');
    await terms.getByRole('button').click();
    await introduction.getByRole('button').first().click();
    await introduction.waitFor({ state: 'detached' });

    await page.reload();
    await page.getByText(/./).first().waitFor();
    assert.equal(await terms.or(introduction).count(), 0);
  });
}

flow('a mouse turns the pages of the introduction, forth and back', {}, async (page) => {
  await page.getByTestId('TermsScene').getByRole('button').click();
  const swipe = async (from, to) => {
    await page.mouse.move(from, 300);
    await page.mouse.down();
    await page.mouse.move(to, 300, { steps: 10 });
    await page.mouse.up();
  };
  const waitForPage = async (title) => {
    const header = await page.getByText(title).elementHandle();
    await page.waitForFunction(
      (element) => Math.abs(element.getBoundingClientRect().x) < innerWidth / 2,
      header,
    );
  };
  await waitForPage('Nemt og hurtigt at overføre penge');
  await swipe(350, 40);
  await waitForPage('Dine favoritkonti på forsiden');
  await swipe(20, 330);
  await waitForPage('Nemt og hurtigt at overføre penge');
});
