/** In which a card is placed, and about whose centre it shrinks. */
export const CARD_BOX_HEIGHT = 200;

const PERSPECTIVE_DISTANCE = 200;
const PROJECTION_CENTER = CARD_BOX_HEIGHT / 2;
/** Cards deeper in the stack than the first of these begin to vanish, and have at the second. */
const VANISHING = { from: 380, to: 420 };

const clamp = (value: number) => {
  'worklet';
  return Math.min(Math.max(value, 0), 1);
};

/**
 * Where a card stands that has its place at `posY` in the list. Drawn up fully (`expansion` 1) the
 * list is flat; as a stack (0) its cards lie one behind the other.
 */
export const calcXYZTransform = (posY: number, expansion: number) => {
  'worklet';
  const e = clamp(expansion);
  const depth = 0.1 * (1 - e) * posY;
  const scale = PERSPECTIVE_DISTANCE / (PERSPECTIVE_DISTANCE + depth);
  const y = (0.02 + 0.98 * e) * posY;
  return {
    scale,
    translateY: (y - PROJECTION_CENTER) * scale + PROJECTION_CENTER,
    opacity: clamp(e + clamp((VANISHING.to - posY) / (VANISHING.to - VANISHING.from))),
  };
};
