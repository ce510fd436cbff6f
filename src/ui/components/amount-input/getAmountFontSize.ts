import { displayWidth } from '~/ui/components/layout/displaySize';

/** Beside the text: the margins, which the delete key needs, and the cursor. */
const OTHER_WIDTH = 2 * 80 + 10;
const LONG_TEXT = 10;

/** Of the size of the font, and rather too much: banks have fonts of their own. */
const getWidthInEms = (character: string) => {
  if (/\p{Lu}/u.test(character)) {
    return 0.8;
  }
  return /[\p{L}\d]/u.test(character) ? 0.62 : 0.32;
};

/** An amount that loses digits at its end is a wrong amount: on narrow screens it gets smaller. */
export const getAmountFontSize = (amount: string, symbol: string, screenWidth = displayWidth) => {
  const widthInEms = [...amount, ...symbol].reduce(
    (sum, character) => sum + getWidthInEms(character),
    0,
  );
  const fontSize = amount.length < LONG_TEXT ? 32 : 26;
  return Math.min(fontSize, Math.floor((screenWidth - OTHER_WIDTH) / widthInEms));
};
