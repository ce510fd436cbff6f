/** A whole number from `lowest` to `highest`, both included. Not for secrets. */
export const getRandomNumber = (lowest: number, highest: number): number =>
  lowest + Math.floor(Math.random() * (highest - lowest + 1));
