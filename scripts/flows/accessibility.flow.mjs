import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { flow } from './flow.mjs';
import { logIn } from './logIn.mjs';
import { startScreenReader } from './screenReader.mjs';

const checker = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

const rules = {
  // Rows are read out as sentences of the bank's, which don't repeat the row word by word.
  'label-content-name-mismatch': { enabled: false },
  // The keyboard scrolls whatever can be scrolled; the browser sees to it.
  'scrollable-region-focusable': { enabled: false },
};

/** What keeps people with a disability from using the page, a line for each kind of fault. */
const findBarriers = async (page) => {
  const { violations } = await page.evaluate((settings) => globalThis.axe.run(document, settings), {
    rules,
    resultTypes: ['violations'],
  });
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, help, nodes }) => `${id} (${nodes.length}): ${help}\n    ${nodes[0].html}`);
};

flow('the main screens have no barriers', {}, async (page) => {
  const barriers = [];
  const examine = async (name) => {
    // Until everything has come and faded in.
    await page.waitForTimeout(1500);
    barriers.push(...(await findBarriers(page)).map((barrier) => `${name}: ${barrier}`));
  };
  const openFromMenu = async (text, scene) => {
    await page.getByTestId('N5MenuTab').click();
    await page.getByTestId('MenuScene').getByText(text, { exact: true }).click();
    await page.getByTestId(scene).waitFor();
  };

  await page.evaluate(checker);
  await page.getByTestId('TermsScene').waitFor();
  await examine('terms');
  await logIn(page);
  await examine('home');

  await page.getByTestId('N5FinancialOverviewTab').click();
  await examine('accounts');
  await page
    .getByRole('button', { name: /Kontonummer/ })
    .first()
    .click();
  await examine('account');
  await page.getByTestId('dotMenu').click();
  await examine('choice of actions');
  await page.keyboard.press('Escape');

  await page.getByTestId('N5ActionCenterTab').click();
  await examine('action centre');
  await page.getByTestId('messagesButton').click();
  await examine('messages');

  await page.getByTestId('N5InvestmentOverview').click();
  await examine('investments');
  await page.getByPlaceholder('Søg værdipapirer').fill('sverige index');
  await page.getByText('Havtorn Sverige Index').last().click();
  await examine('a security');

  await openFromMenu('Indstillinger', 'UserSettingsScene');
  await examine('settings');
  await page.goBack();
  await page.getByTestId('MenuScene').waitFor();

  await page.getByTestId('MenuScene').getByText('Mine kort').click();
  const card = page.getByRole('button', { name: /^Visa/ }).first();
  await card.waitFor();
  await examine('cards');
  await card.click();
  await examine('a card');
  await page.getByRole('button', { name: 'Se pinkode' }).click();
  await examine('the PIN of a card');
  await page.getByRole('button', { name: 'Luk' }).last().click();
  await page.getByRole('button', { name: 'Vis pinkode' }).waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Luk' }).last().click();

  await page.getByTestId('quickAccessButton').click();
  await examine('payment: amount');
  await page.getByTestId('numKeyboard5').click();
  await page.getByRole('button', { name: 'Næste' }).click();
  await examine('payment: from');
  await page.getByTestId('AccountFrom-accountListTarnOption-0').first().click();
  await examine('payment: to');
  await page.getByTestId('AccountTo-accountListTarnOption-1').first().click();
  await examine('payment: approval');

  assert.equal(barriers.length, 0, `\n${barriers.join('\n')}`);
});

flow(
  'who sees nothing pays, approves one of two payments, and hears the outcome',
  {},
  async (page) => {
    await logIn(page);
    const { hear, press, read } = await startScreenReader(page);
    await press('button', 'Åbn genveje');
    await hear('Betal & overfør');
    for (const digit of '125') {
      await press('button', digit);
    }
    await press('button', 'Næste');
    await hear('Fra konto');
    await press('button', /^Lønkonto/);
    await hear('Til konto');
    await press('button', /^Budgetkonto/);
    await hear('Godkend');
    await read(/^Gå til Til konto.*Budgetkonto/);
    await read(/^Kalender, Dato .* 20\d\d/);
    await press('button', 'Godkend');
    await hear('Betalingen er godkendt');
    await hear('125,00 kr.');
    await press('button', 'Luk betaling');

    await press('button', 'Action Center');
    await press('button', /^Betalinger/);
    await hear('Betalinger');
    await press('checkbox', /^Overførsel.* 1.250,00 DKK/);
    await press('button', 'Godkend 1 valgt');
    await hear(/^Godkend$/);
    await press('button', /^Godkend$/);
    await hear('Gennemført');
  },
);

flow('who sees nothing buys a security at a limit, and signs a document', {}, async (page) => {
  await logIn(page);
  const { hear, press, read } = await startScreenReader(page);
  await press('button', 'Investment Universe');
  await press('button', /Frit depot 7024183300/);
  await hear('Frit depot');
  await press('button', /^Egelys Energi/);
  await hear('Egelys Energi');
  await press('button', 'Køb');
  await press('button', 'Vælg depot');
  await hear('Vælg depot');
  await press('button', /^Frit depot 7024183300/);
  await press('button', 'Marked med limit');
  await hear('Marked med limit');
  await press('button', '+1');
  await hear(/^Antal 1/);
  await press('button', 'Køb');
  await hear('Godkend');
  await read(/^Vælg depot.*7024183300/);
  await read(/^Limit \d+,\d\d$/);
  await read('Estimeret beløb');
  await press('button', 'Godkend');
  await hear('Ordren er modtaget');
  await press('button', 'Luk betaling');

  await press('button', 'Action Center');
  await press('button', /^Dokumenter til underskrift/);
  await press('checkbox', 'Låneaftale, nyt køkken');
  await press('button', 'Underskriv valgte');
  await hear('Låneaftale, nyt køkken: Underskrevet');
});

flow('who sees nothing orders a card and calculates a mortgage', {}, async (page) => {
  await logIn(page);
  const { hear, press, read } = await startScreenReader(page);
  await press('button', 'Main Menu');
  await press('button', 'Mine kort');
  await press('button', 'Bestil kort');
  await hear('Bestil kort');
  await press('button', 'Vælg konto');
  await press('button', /^Lønkonto/);
  await press('button', 'Vælg korttype');
  await hear('Vælg korttype');
  await press('button', /^Visa Classic/);
  await press('switch', 'Obligatoriske samtykker');
  await read(/^Vælg konto Lønkonto/);
  await read(/^Vælg korttype Visa Classic/);
  await press('button', 'Bestil kort');
  await hear('Dit kort er bestilt');
  await press('button', 'Luk betaling');

  await press('button', 'Økonomisk overblik');
  await press('button', 'Realkredit');
  await press('button', 'Beregn nyt lån');
  await hear('Beregn nyt lån');
  await press('radio', 'Omlægge til et andet lån');
  await press('button', 'Fortsæt');
  await read('Hvilke lån skal med?');
  await press('switch', 'Tilpasningslån F5');
  await press('button', /^Beregn$/);
  await hear('Omlægning');
  await read('Her er vores 3 forslag til et nyt lån');
  await read(/^Tilpas lån, F-Kort/);
});
