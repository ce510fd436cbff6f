export const typePin = async (screen, digits) => {
  for (const digit of digits) {
    await screen.getByTestId(`numKeyboard${digit}`).click();
  }
};

/** Shows what testers may log in with, if the taps follow each other quickly enough. */
export const tapLogo = async (page) => {
  const logo = page.getByTestId('LoginScene').getByRole('img').first();
  const { x, y, width, height } = await logo.boundingBox();
  for (let tap = 0; tap < 10; tap += 1) {
    await page.touchscreen.tap(x + width / 2, y + height / 2);
  }
};

/**
 * Goes through a first visit of the demo as its private customer, who sets the PIN 1234 where there is
 * one. A promotion covers the first screen.
 */
export const enterDemo = async (page) => {
  await page.getByTestId('TermsScene').getByRole('button').click();
  await page.getByTestId('OnboardingScene').getByRole('button').first().click();

  const demoLogin = page.getByTestId('LoginScene').getByText('Demo Login');
  // A busy machine may not be quick enough at the first attempt.
  while (!(await demoLogin.isVisible())) {
    await tapLogo(page);
  }
  await demoLogin.click();

  const pinOffer = page.getByText('Vælg kode');
  const customer = page.getByTestId('companySelectorItem0');
  // Swedish banks offer no PIN.
  await pinOffer.or(customer).waitFor();
  if (await pinOffer.isVisible()) {
    await pinOffer.click();
    const newPin = page.getByTestId('ActivatePinRepeatScene');
    await typePin(newPin, '1234');
    await newPin.getByText('Gentag koden').waitFor();
    await typePin(newPin, '1234');
  }
  await customer.click();
  await page.getByTestId('N5HomeTab').waitFor();
  await page.getByTestId('PromotionOverlayScene').waitFor();
};

/** The same, with the promotion closed. */
export const logIn = async (page) => {
  await enterDemo(page);
  const promotion = page.getByTestId('PromotionOverlayScene');
  await promotion.getByTestId('closeOverlayButton').click();
  await promotion.waitFor({ state: 'detached' });
};
