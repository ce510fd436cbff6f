/*
 * Asks for Chromium's path only so that the package unpacks it.
 */
import chromium from '@sparticuz/chromium';

await chromium.executablePath();
