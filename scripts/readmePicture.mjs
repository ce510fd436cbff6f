// Takes the README's picture anew: the demo's home, a payment and the investments, side by side.
// usage: node scripts/run.mjs scripts/readmePicture.mjs
import path from 'node:path';
import { logIn, typePin } from './flows/logIn.mjs';
import { launchBrowser } from './lib/browser.mjs';
import { buildWeb } from './lib/buildWeb.mjs';
import { demoEnvironment } from './lib/demoEnvironment.mjs';
import { openPhone, phone } from './lib/openPhone.mjs';
import { root } from './lib/project.mjs';
import { serve } from './lib/serve.mjs';

const viewport = { width: 440, height: 956 };

const server = await serve(await buildWeb(), { environment: demoEnvironment('DK') });
const browser = await launchBrowser();
const page = await openPhone(
  await browser.newContext({ ...phone, viewport, deviceScaleFactor: 1.5 }),
);
const images = [];

const takeImage = async () => {
  // Until nothing slides or fades any more.
  await page.waitForTimeout(5000);
  const image = await page.screenshot();
  images.push(`<img src="data:image/png;base64,${image.toString('base64')}">`);
};

await page.goto(server.url);
await logIn(page);
await takeImage();

await page.getByTestId('quickAccessButton').click();
await typePin(page, '1250');
await page.getByTestId('next').first().click();
await page.getByTestId('AccountFrom-accountListTarnOption-0').first().click();
await takeImage();

await page.getByTestId('closeOverlayButton').last().click();
await page.getByTestId('N5InvestmentOverview').click();
await takeImage();

const sheet = await browser.newPage({
  viewport: { width: 1000, height: 700 },
  deviceScaleFactor: 2,
});
await sheet.setContent(`<style>
  body { margin: 0; height: 100vh; display: flex; align-items: center; justify-content: space-evenly }
  img { width: 300px; border-radius: 18px; box-shadow: 0 2px 10px rgb(20 30 45 / 35%) }
</style>${images.join('')}`);
await sheet.screenshot({ path: path.join(root, 'README.jpg'), quality: 75 });

await browser.close();
server.close();
