const THROW_FACTOR = 5.5;

/** Whether a card that is let go leaves the screen: pushed half across it, or thrown so far. */
export const fliesOut = (translationX: number, velocityX: number, width: number) => {
  'worklet';
  return translationX + THROW_FACTOR * velocityX < -width / 2;
};
