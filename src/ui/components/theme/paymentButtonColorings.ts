/*
 * Prepares copies of the payment button animations and paints them in the colours of a scheme. The
 * copies are created once, when the module loads, and both exported functions hand these same
 * copies to `paintAnimations` on each call. There are two separate sets, so the action colour and
 * the green one can be in use together.
 */
import transferPending from '../../../../assets/animations/transferPending.json';
import transferSuccess from '../../../../assets/animations/transferSuccess.json';
import transferSwipe from '../../../../assets/animations/transferSwipe.json';
import transferSwipePending from '../../../../assets/animations/transferSwipePending.json';
import { type AnimationEdit, ColoredAnimation, paintAnimations } from './ColoredAnimation';

/**
 * Most parts here are drawn as lines, hence `stroke` as the default.
 */
const edit = (layers: string[], property: AnimationEdit['property'] = 'stroke'): AnimationEdit => ({
  layers,
  search: 'all',
  groups: ['target-group'],
  property,
});

const transferSwipeColoring = [edit(['arrow-tip', 'arrow-transtion-to-pending'])];
const transferSwipePendingColoring = [edit(['arrow-pointer', 'arrow-transtion-to-pending'])];
const transferSuccessColoring = [edit(['success'])];
/**
 * The one animation with two kinds of parts: a stroked spinner and a filled bullet.
 */
const transferPendingColoring = [edit(['spinner']), edit(['bullet'], 'fill')];

const createCopies = () => ({
  transferSwipe: new ColoredAnimation(() => transferSwipe, transferSwipeColoring),
  transferSwipePending: new ColoredAnimation(
    () => transferSwipePending,
    transferSwipePendingColoring,
  ),
  transferSuccess: new ColoredAnimation(() => transferSuccess, transferSuccessColoring),
  transferPending: new ColoredAnimation(() => transferPending, transferPendingColoring),
});

/**
 * The swipe animation is needed in the action colour and in the dark one at once, so it has a
 * second copy.
 */
const actionCopies = {
  ...createCopies(),
  transferSwipeDark: new ColoredAnimation(() => transferSwipe, transferSwipeColoring),
};
const greenCopies = createCopies();

/**
 * The keys have to match those of `createCopies`; an animation added there needs its colour here.
 */
const inOneColor = (color: string) => ({
  transferSwipe: color,
  transferSwipePending: color,
  transferSuccess: color,
  transferPending: color,
});

export const colorPaymentButtonAnimations = (action: string, dark: string) =>
  paintAnimations(actionCopies, { ...inOneColor(action), transferSwipeDark: dark });

export const colorPaymentButtonAnimationsGreen = (color: string) =>
  paintAnimations(greenCopies, inOneColor(color));
