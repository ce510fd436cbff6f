import { displayWidth } from '~/ui/components/layout/displaySize';

/** Beside the text: the margins, which the delete key needs, and the cursor. */
const OTHER_WIDTH = 2 * 80 + 10;
const LONG_TEXT = 10;

/** An amount that loses digits at its end is a wrong amount: on narrow screens it gets smaller. */
export const getAmountFontSize = (amount: string, symbol: string, screenWidth = displayWidth) => {
  const characters = [...amount, ...symbol];
  const punctuation = characters.filter((character) => /[^\p{L}\d]/u.test(character)).length;
  const widthInEms = (characters.length - punctuation) * 0.62 + punctuation * 0.32;
  const fontSize = amount.length < LONG_TEXT ? 32 : 26;
  return Math.min(fontSize, Math.floor((screenWidth - OTHER_WIDTH) / widthInEms));
};
