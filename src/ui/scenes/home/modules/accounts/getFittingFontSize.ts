/** Browsers don't shrink a text to its line, and an amount that loses digits is a wrong amount. */
export const getFittingFontSize = (text: string, fontSize: number, width: number) => {
  const punctuation = text.replace(/[\p{L}\d]/gu, '').length;
  const widthInEms = (text.length - punctuation) * 0.62 + punctuation * 0.32;
  return Math.min(fontSize, Math.floor(width / widthInEms));
};
