/** The longer an amount, the smaller it is written. */
export const getFontSize = ({ length }: string) => {
  if (length < 7) {
    return 30;
  }
  if (length < 9) {
    return 28;
  }
  return length < 11 ? 24 : 22;
};
