import { logIn, typePin } from '../flows/logIn.mjs';
import { median } from './median.mjs';

const runs = 5;

const account = '[data-testid="accountListElement"] [role="button"][aria-label*="Kontonummer"]';

/** What a customer presses, and what the next scene shows once it can be used. */
const visits = [
  { press: '[data-testid="N5FinancialOverviewTab"]', shows: account },
  { press: account, shows: '[aria-label^="Transaktion"]', isLeft: true },
  { press: '[data-testid="N5MenuTab"]', shows: '[data-testid="userSettingsButton"]' },
  {
    press: '[data-testid="userSettingsButton"]',
    shows: '[data-testid="pinLoginSwitch"]',
    isLeft: true,
  },
];
const home = {
  press: '[data-testid="N5HomeTab"]',
  shows: '[data-testid="HomeScene"] [role="button"]',
};

/** Milliseconds from the next press to the frame that shows such an element with nothing above it. */
const timeUntilShown = (selector) =>
  new Promise((resolve) => {
    let pressed;
    const notePress = ({ timeStamp }) => {
      pressed = timeStamp;
    };
    addEventListener('click', notePress, { capture: true, once: true });
    const isUncovered = (element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    };
    const look = () => {
      if (pressed && [...document.querySelectorAll(selector)].some(isUncovered)) {
        resolve(performance.now() - pressed);
      } else {
        requestAnimationFrame(look);
      }
    };
    look();
  });

const visit = async (page, { press, shows, isLeft }) => {
  const [time] = await Promise.all([
    page.evaluate(timeUntilShown, shows),
    page.locator(press).locator('visible=true').first().click(),
  ]);
  if (isLeft) {
    await page.goBack();
    await page.locator(press).locator('visible=true').first().waitFor();
  }
  // What a scene still does after it is shown belongs to its own time.
  await page.waitForTimeout(1000);
  return time;
};

const visitAll = async (page) => {
  const times = [];
  for (const step of visits) {
    times.push(await visit(page, step));
  }
  await visit(page, home);
  return times;
};

const measure = async ({ openPage, app }) => {
  const page = await openPage(app);
  page.setDefaultTimeout(60_000);
  await logIn(page);
  // The app remembers that the promotion was closed; it would cover the home scene again.
  await page.waitForTimeout(2000);
  const logins = [];
  const first = [];
  const later = [];
  for (let run = 0; run < runs; run += 1) {
    await page.reload();
    const pinLogin = page.getByTestId('PinLoginScene');
    await typePin(pinLogin, '123');
    const [login] = await Promise.all([
      page.evaluate(timeUntilShown, home.shows),
      typePin(pinLogin, '4'),
    ]);
    logins.push(login);
    await page.waitForTimeout(2000);
    first.push(await visitAll(page));
    later.push(await visitAll(page));
  }
  await page.context().close();
  // Of the scenes, the slowest one counts.
  const ofSlowest = (times) =>
    Math.max(...visits.map((_, scene) => median(times.map((run) => run[scene]))));
  return { login: median(logins), newScene: ofSlowest(first), visitedScene: ofSlowest(later) };
};

let measured;

/** Logs in with a PIN, then goes through some scenes twice. */
export const measureVisits = (apps) => {
  measured ??= measure(apps);
  return measured;
};
