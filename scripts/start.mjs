// Runs the app, or its component catalogue, in a browser on this machine.
// usage: npm start [-- COUNTRY], npm run catalog
import { spawn } from 'node:child_process';
import { buildWeb, catalog } from './lib/buildWeb.mjs';
import { demoEnvironment } from './lib/demoEnvironment.mjs';
import { readCountry } from './lib/readCountry.mjs';
import { serve } from './lib/serve.mjs';

const stop = (message) => {
  console.error(message);
  process.exit(1);
};

const openBrowser = (url) => {
  const hasScreen =
    process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
  if (process.env.CI || !hasScreen) {
    return;
  }
  const [command, ...commandArguments] = {
    darwin: ['open', url],
    win32: ['cmd', '/c', 'start', url],
  }[process.platform] ?? ['xdg-open', url];
  spawn(command, commandArguments, { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
};

const options = process.argv.slice(2);
const isCatalog = options.includes('--catalog');
const [country] = readCountry(options.filter((option) => option !== '--catalog'));

const build = await buildWeb({
  ...(isCatalog && catalog),
  onStart: () => console.log('Building (the first time up to a minute, later seconds) ...'),
}).catch((error) => stop(error.message));

const { url } = await serve(build, { environment: demoEnvironment(country), port: 8080 });
console.log(`\n  ${url}\n\nCtrl-C ends it.`);
openBrowser(url);
