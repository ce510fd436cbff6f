// Presses at random in the demo while its bank now and then answers late or not at all, and tells
// what broke, and what was ordered though the screen didn't show it. The same seed makes the same
// choices. What each customer did lies in dist/monkey/.
// usage: npm run monkey -- [COUNTRY] [SEED] [PRESSES] [WIDTHxHEIGHT]
import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { logIn } from './flows/logIn.mjs';
import { launchBrowser } from './lib/browser.mjs';
import { buildWeb } from './lib/buildWeb.mjs';
import { createRandom } from './lib/createRandom.mjs';
import { demoEnvironment } from './lib/demoEnvironment.mjs';
import { openPhone, phone } from './lib/openPhone.mjs';
import { readCountry } from './lib/readCountry.mjs';
import { serve } from './lib/serve.mjs';
import { takePicture, watchForFaults } from './lib/watchPage.mjs';
import { compareWithBank } from './monkey/compareWithBank.mjs';
import { createMonkey } from './monkey/createMonkey.mjs';
import { watchForDeadEnds } from './monkey/watchForDeadEnds.mjs';
import { watchWhatIsTold } from './monkey/watchWhatIsTold.mjs';

/** Then a new customer begins, with the next seed. */
const pressesOfOne = 250;

const [
  country,
  firstSeed = Date.now() % 100_000,
  allPresses = 1000,
  size = `${phone.viewport.width}x${phone.viewport.height}`,
] = readCountry(process.argv.slice(2));
const [width, height] = size.split('x').map(Number);
if (!(width > 0 && height > 0)) {
  console.error(`"${size}" is no size of a phone: 320x568 is one.`);
  process.exit(1);
}

const build = await buildWeb({ name: 'monkey', entry: 'scripts/monkey/moodyBankApp.js' });
const server = await serve(build, { environment: demoEnvironment(country) });

/**
 * One customer, from the first visit on, in a browser that nobody else loses if it crashes. Gives the
 * number of presses, and what broke.
 */
const play = async (seed, presses) => {
  const random = createRandom(seed);
  const browser = await launchBrowser();
  const context = await browser.newContext({ ...phone, viewport: { width, height } });
  context.setDefaultTimeout(30_000);
  await context.addInitScript((bankSeed) => {
    window.bank = { seed: bankSeed, isCalm: true, press: 0 };
  }, seed);
  const faults = await watchForFaults(context, server.url);
  const page = await openPhone(context);
  const done = [];
  page.on('console', (message) => {
    const text = message.text();
    if (text.startsWith('bank: ')) {
      done.push(text);
    }
  });
  let pressed = 0;
  try {
    await page.goto(server.url);
    await logIn(page);
    page.setDefaultNavigationTimeout(30_000);
    // The bank takes up to five seconds for each answer.
    page.setDefaultTimeout(12_000);
    // Whoever has read of an error goes on with what they have begun, unless it closes by itself.
    const toldError = page.getByTestId('errorHandlerSagaOK').locator('visible=true').last();
    await page.addLocatorHandler(toldError, () =>
      toldError.click({ timeout: 2000 }).then(
        () => done.push('an error: ok'),
        ({ message }) => done.push(message.split('\n')[0]),
      ),
    );
    const press = createMonkey({ page, country, random, note: (text) => done.push(text) });
    const findDeadEnd = watchForDeadEnds(page, done);
    const findLie = watchWhatIsTold(page);
    while (pressed < presses && faults.length === 0) {
      pressed += await press();
      faults.push(...(await findLie()), ...(await findDeadEnd()));
    }
    if (faults.length === 0) {
      faults.push(...(await compareWithBank(page)));
    }
  } catch (error) {
    faults.push(error.stack);
  }
  const picture = faults.length > 0 ? await takePicture(page, 'monkey', `${country} ${seed}`) : '';
  await browser.close();
  await writeFile(path.join(build, `../${country}-${seed}.txt`), done.join('\n'));
  return { pressed, faults, done, picture };
};

let nextSeed = Number(firstSeed);
let left = Number(allPresses);
let allPressed = 0;
const tasks = [];
let broken = 0;

const playOn = async () => {
  while (left > 0) {
    const seed = nextSeed;
    nextSeed += 1;
    const presses = Math.min(left, pressesOfOne);
    left -= presses;
    const { pressed, faults, done, picture } = await play(seed, presses);
    allPressed += pressed;
    tasks.push(...done.filter((text) => /^(begun|finished): /.test(text)));
    // What a fault has cut short, somebody else goes on with.
    left += presses - Math.max(Math.min(pressed, presses), 1);
    if (faults.length > 0) {
      broken += 1;
      console.log(
        `\n✗ ${[...new Set(faults)].join('\n')}\nafter:\n  ${done.slice(-40).join('\n  ')}`,
        `\npicture: ${picture}\nagain: npm run monkey -- ${country} ${seed} ${pressesOfOne} ${size}`,
      );
    }
  }
};

console.log(`seed ${nextSeed}`);
// Two at a time: most of it is waiting.
await Promise.all([playOn(), playOn()]);
console.log(`\n${allPressed} presses in ${country}: ${broken} faults`);
for (const [text, { length }] of Object.entries(Object.groupBy(tasks.sort(), String))) {
  console.log(`${text}, ${length} times`);
}
process.exitCode = broken > 0 ? 1 : 0;

server.close();
