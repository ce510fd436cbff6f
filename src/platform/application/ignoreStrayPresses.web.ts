/** How soon and how near a second tap makes a double tap of the two. Browsers tell it for a mouse only. */
const DOUBLE_TAP_DURATION = 400;
const DOUBLE_TAP_TRAVEL = 40;

type Press = { control: Element; x: number; y: number; time: number };

let lastPress: Press | undefined;
let isTouch = false;

const getControl = (element: Element) =>
  element.closest('a, button, input, textarea, select, [role="button"], [tabindex]') ?? element;

const isRepeated = (press: Press, { detail, clientX, clientY, timeStamp }: MouseEvent) =>
  isTouch && detail > 0
    ? timeStamp - press.time < DOUBLE_TAP_DURATION &&
      Math.hypot(clientX - press.x, clientY - press.y) < DOUBLE_TAP_TRAVEL
    : detail > 1;

const isThere = ({ control, x, y }: Press) => control.contains(document.elementFromPoint(x, y));

const isStray = (event: MouseEvent) =>
  lastPress !== undefined && isRepeated(lastPress, event) && !isThere(lastPress);

/** The second press of a double click would also select a word of what has come up. */
const keepFromSelecting = (event: MouseEvent) => {
  if (isStray(event)) {
    event.preventDefault();
  }
};

const keepFromPressing = (event: MouseEvent) => {
  if (isStray(event)) {
    event.stopPropagation();
    event.preventDefault();
  } else if (event.target instanceof Element) {
    const { clientX: x, clientY: y, timeStamp: time } = event;
    lastPress = { control: getControl(event.target), x, y, time };
  }
};

/**
 * Whoever presses twice means one control. If the first press has closed or covered it, the second would
 * meet something that they haven't seen. Phones keep touches off while a screen comes or goes.
 */
export const ignoreStrayPresses = () => {
  addEventListener('pointerdown', ({ pointerType }) => (isTouch = pointerType === 'touch'), true);
  addEventListener('mousedown', keepFromSelecting, true);
  addEventListener('click', keepFromPressing, true);
};
