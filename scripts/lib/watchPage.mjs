import { mkdir } from 'node:fs/promises';
import path from 'node:path';
import { root } from './project.mjs';

/** Errors of all pages, and requests that leave this machine, in a list that grows. */
export const watchForFaults = async (context, url) => {
  const faults = [];
  context.on('weberror', (event) => faults.push(`error: ${event.error().stack}`));
  context.on('console', (message) => {
    if (message.type() === 'error') {
      faults.push(`console: ${message.text()}`);
    }
  });
  await context.route(
    (address) => /^(https?|wss?):$/.test(address.protocol) && address.origin !== url,
    (route) => {
      faults.push(`request to a foreign host: ${route.request().url()}`);
      return route.abort();
    },
  );
  return faults;
};

/** The picture lies in a folder of dist/. Without a page left to show, its place tells why. */
export const takePicture = async (page, folderName, name) => {
  const folder = path.join(root, 'dist', folderName);
  const file = path.join(folder, `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`);
  await mkdir(folder, { recursive: true });
  return page.screenshot({ path: file }).then(
    () => file,
    ({ message }) => `none, ${message.split('\n')[0]}`,
  );
};
