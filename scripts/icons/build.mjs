// Draws the pictures of the app from the drawings in this folder and writes them to assets/.
// usage: node scripts/run.mjs scripts/icons/build.mjs
import { buildIcons } from './buildIcons.mjs';

buildIcons();
