/** The same text gives the same made-up values, whenever they are drawn. */
export const toSeed = (text: string): number =>
  [...text].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) | 0, 7);
