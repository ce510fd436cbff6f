import { flow } from './flow.mjs';

flow('who wants no PIN logs in at the access provider each time', {}, async (page) => {
  const scene = (name) => page.getByTestId(name);
  const provider = scene('LoginAccessScene');
  await scene('TermsScene').getByRole('button').click();
  await scene('skipOnboardingButton').click();

  await scene('loginType-0').click();
  await provider.waitFor();
  await page.getByRole('button', { name: 'Luk' }).click();
  await provider.waitFor({ state: 'detached' });

  await scene('loginType-0').click();
  await scene('notNowButton').click();
  await scene('companySelectorItem0').click();
  await scene('N5HomeTab').waitFor();

  await page.reload();
  await scene('loginType-0').click();
  await provider.waitFor();
  await scene('N5HomeTab').waitFor();
});
