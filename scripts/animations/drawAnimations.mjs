// Writes the animations in assets/animations. usage: node scripts/animations/drawAnimations.mjs
import { mkdir, writeFile } from 'node:fs/promises';
import { paymentButton } from './paymentButton.mjs';
import { spinners } from './spinners.mjs';
import { tabIcons } from './tabIcons.mjs';

const folder = new URL('../../assets/animations/', import.meta.url);

await mkdir(folder, { recursive: true });
for (const [name, document] of Object.entries({ ...spinners, ...tabIcons, ...paymentButton })) {
  await writeFile(new URL(`${name}.json`, folder), `${JSON.stringify(document)}\n`);
}
