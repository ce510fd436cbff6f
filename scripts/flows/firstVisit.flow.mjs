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
