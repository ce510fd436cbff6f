import { isDoor, isTab, lookAt, runInPage } from './lookAt.mjs';

const patience = 15;
const slowestAnswer = 20_000;

/** What the customer did, or the answer to a dialog that has told them. */
const leadsToLogin = /logout|accept|forgotPinApprove|ok$|reload|to the app/i;

const calmTheBank = () => {
  window.bank.isCalm = true;
};

const waitUntil = async (page, isTrue) => {
  const end = Date.now() + slowestAnswer;
  while (Date.now() < end) {
    if (isTrue(await lookAt(page))) {
      return true;
    }
    await page.waitForTimeout(500);
  }
  return false;
};

const getShape = ({ place, controls }) => [place, ...controls.map(({ name }) => name)].join();

/** Whether anything on the screen, or the way back, leads to another one. */
const leadsOn = async (page, shape) => {
  const isOther = (seen) => getShape(seen) !== shape;
  const { controls } = await lookAt(page);
  for (const { x, y } of controls.reverse()) {
    await page.mouse.click(x, y);
    await page.waitForTimeout(1000);
    if (isOther(await lookAt(page))) {
      return true;
    }
  }
  await page.goBack();
  return waitUntil(page, isOther);
};

/**
 * Gives a function to call after each press. It tells of a screen that nothing leads on from, of a
 * spinner that turns for ever though the bank answers, and of a logout out of the blue. `done` names
 * what was pressed.
 */
export const watchForDeadEnds = (page, done) => {
  let wasInside = false;
  let shape;
  let timesSeen = 0;
  let timesBusy = 0;
  return async () => {
    const seen = await lookAt(page);
    const isTold = done.slice(-12).some((text) => leadsToLogin.test(text));
    if (isDoor(seen) && wasInside && !isTold) {
      return ['logged out without being told'];
    }
    wasInside = !isDoor(seen) && (wasInside || seen.controls.some(isTab));
    const isSame = getShape(seen) === shape;
    timesSeen = isSame ? timesSeen + 1 : 0;
    timesBusy = isSame && seen.isBusy ? timesBusy + 1 : 0;
    shape = getShape(seen);
    if (timesBusy >= patience) {
      timesBusy = 0;
      await runInPage(page, calmTheBank);
      if (!(await waitUntil(page, ({ isBusy }) => !isBusy))) {
        return [`a spinner never ends in ${seen.place}`];
      }
    }
    if (timesSeen >= patience) {
      timesSeen = 0;
      await runInPage(page, calmTheBank);
      if (!(await leadsOn(page, shape))) {
        return [`nothing leads on from ${seen.place}`];
      }
    }
    return [];
  };
};
