import { tapLogo, typePin } from '../flows/logIn.mjs';
import { swipeToApprove } from '../flows/swipeToApprove.mjs';
import { createTasks } from './createTasks.mjs';
import { isDoor, isTab, lookAt, runInPage } from './lookAt.mjs';

const texts = ['1', '25', '150,50', '1500', 'Anna Holm', '12345678', 'anna@example.com', '0', 'ø'];
const keys = ['Tab', 'Tab', 'Tab', 'Enter', 'Enter', 'Space', 'Escape', 'Backspace', 'ArrowDown'];
const pauses = [0, 0, 100, 200, 300, 600];

const wayOn =
  /næste|godkend|gem$|bekræft|underskriv|^ok$|success|confirm|demo login|quickAccess|^Account(From|To)/i;
/** Of a form for money. Customers come back to them: they correct, and change their mind. */
const formPart =
  /^(panelHeader|numKeyboard|deleteKey|Account(From|To)|(amount|account)Row|selectableElement|rightButton|stringInputConfirmation|confirmation|goToMainPanel|next|\+1|välj|ange|vælg konto|(overfør|indbetalingskort|betaln?ing|udland|næste|nästa|insättning|uttag|køb|sælg|anvend|gem)$)/i;
const wayOut = /^N#|closeOverlay|tilbage|^luk$|skift bruger|logout|loginType/i;

/** It stays with what it has begun rather than leave it. */
const getAppeal = ({ kind, name }) => {
  if (kind === 'handle') {
    return 20;
  }
  // There are ten digits.
  if (wayOut.test(name) || name.startsWith('numKeyboard')) {
    return 0.2;
  }
  return wayOn.test(name) ? 5 : 1;
};

const prepareBank = (isCalm) => {
  window.bank.isCalm = isCalm;
  window.bank.press += 1;
};

/**
 * Presses at random, but rather what it hasn't pressed before. `random` makes all choices; `note` hears
 * what is done.
 */
export const createMonkey = ({ page, country, random, note }) => {
  const timesPressed = new Map();

  const choose = (options) => options[Math.floor(random() * options.length)];

  /** A dialog may lie above what is to be used, or it may be gone already. */
  const noteHindrance = ({ message }) => note(message.split('\n')[0]);

  const chooseControl = (place, controls) => {
    const weights = controls.map((control) => {
      const times = formPart.test(control.name)
        ? 0
        : (timesPressed.get(`${place} ${control.name}`) ?? 0);
      return getAppeal(control) / (1 + times) ** 2;
    });
    let rest = random() * weights.reduce((sum, weight) => sum + weight, 0);
    const control = controls.find((_, index) => {
      rest -= weights[index];
      return rest < 0;
    });
    const name = `${place} ${control.name}`;
    timesPressed.set(name, (timesPressed.get(name) ?? 0) + 1);
    return control;
  };

  const use = {
    button: async ({ x, y }) => {
      const times = random() < 0.1 ? 4 : 1;
      for (let press = 0; press < times; press += 1) {
        await page.mouse.click(x, y);
      }
      return times;
    },
    field: async ({ x, y }) => {
      await page.mouse.click(x, y, { clickCount: 3 });
      await page.keyboard.type(choose(texts));
    },
    handle: () => swipeToApprove(page),
    // Somewhere in the middle: the pages of others can't be read.
    frame: ({ x, y }) => page.mouse.click(x, y + (random() - 0.5) * 400),
  };

  const pressControl = async ({ place, controls }) => {
    const control = chooseControl(place, controls);
    note(`${place}: ${control.kind} ${control.name}`);
    return use[control.kind](control).catch(noteHindrance);
  };

  const goBack = async (seen) => {
    // Nothing lies before the home screen but the page that was open before the app.
    if (seen.scene === 'HomeScene' && seen.controls.some(isTab) && random() < 0.95) {
      return pressControl(seen);
    }
    note('back');
    await page.goBack({ waitUntil: 'commit' });
  };
  const scroll = async () => {
    const distance = choose([-2000, -300, 300, 300, 2000]);
    note(`scroll ${distance}`);
    const { width, height } = page.viewportSize();
    await page.mouse.move(width / 2, height * (0.35 + random() * 0.35));
    await page.mouse.wheel(0, distance);
  };
  const pressKey = async () => {
    const key = choose(keys);
    note(`key ${key}`);
    await page.keyboard.press(key);
  };
  const reload = async () => {
    note('reload');
    await page.reload();
  };
  /** The second press comes before anything has answered the first one. */
  const hurry = async (seen) => {
    await pressControl(seen);
    return pressControl(seen);
  };
  /** Goes back and forth in a form before it is approved. */
  const approve = async () => {
    let changes = choose([0, 0, 3, 8]);
    for (let step = 0; step < 25; step += 1) {
      const seen = await lookAt(page);
      if (isDoor(seen)) {
        return;
      }
      await runInPage(page, prepareBank, false);
      if (changes <= 0 && seen.controls.some(({ kind }) => kind === 'handle')) {
        return swipeToApprove(page);
      }
      changes -= 1;
      const parts = seen.controls.filter(({ name }) => formPart.test(name));
      if (seen.controls.length > 0) {
        await pressControl({ ...seen, controls: parts.length > 0 ? parts : seen.controls });
      }
      await page.waitForTimeout(choose(pauses));
    }
  };
  const tasks = Object.entries(createTasks({ page, country, choose, approve }));
  const doTask = async (seen) => {
    if (!seen.controls.some(isTab)) {
      return pressControl(seen);
    }
    const [name, run] = choose(tasks);
    note(`begun: ${name}`);
    await run().then(() => note(`finished: ${name}`), noteHindrance);
    return 10;
  };
  const habits = [
    ...Array(160).fill(pressControl),
    ...Array(14).fill(goBack),
    ...Array(14).fill(hurry),
    ...Array(14).fill(scroll),
    ...Array(10).fill(pressKey),
    ...Array(160).fill(doTask),
    reload,
  ];

  /** What nobody finds out by chance. */
  const knowHow = {
    LoginScene: () => tapLogo(page),
    PinLoginScene: (scene) => typePin(scene, '1234'),
    ActivatePinRepeatScene: (scene) => typePin(scene, '1234'),
  };

  /** Does one thing and gives the number of presses that it took. */
  return async () => {
    if (page.url() === 'about:blank') {
      note('back to the app');
      await page.goForward();
    }
    const seen = await lookAt(page);
    // Logins mostly succeed: what comes after them matters more.
    await runInPage(page, prepareBank, isDoor(seen) && random() < 0.9);
    const known = knowHow[seen.scene];
    let presses;
    if (known && random() < 0.7) {
      note(`${seen.place}: as it should be used`);
      await known(page.getByTestId(seen.scene)).catch(noteHindrance);
    } else if (seen.controls.length > 0) {
      presses = await choose(habits)(seen);
    } else {
      note('wait');
      await page.waitForTimeout(500);
    }
    await page.waitForTimeout(choose(pauses));
    return presses ?? 1;
  };
};
