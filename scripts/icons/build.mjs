// Draws the pictures of the app from the drawings in this folder and writes them to assets/ and public/demo/.
// usage: node scripts/run.mjs scripts/icons/build.mjs
import { buildFlags } from './buildFlags.mjs';
import { buildIcons } from './buildIcons.mjs';
import { buildPictures } from './buildPictures.mjs';

buildIcons();
buildFlags();
buildPictures();
