/** A press that travels further is a swipe. */
const LONGEST_PRESS = 10;

const canScrollSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth &&
  /auto|scroll/.test(getComputedStyle(element).overflowX);

/** Sliders, charts and whatever else is dragged sideways itself keep such moves from the browser. */
const takesSwipes = (element: Element) => /none|pan-y/.test(getComputedStyle(element).touchAction);

const findStrip = (target: EventTarget | null) => {
  let element = target instanceof Text ? target.parentElement : (target as Element | null);
  while (element && !takesSwipes(element)) {
    if (canScrollSideways(element)) {
      return element;
    }
    element = element.parentElement;
  }
};

let start = { x: 0, y: 0 };

const swipe = (event: MouseEvent) => {
  const isByKeyboard = event.detail === 0;
  const isSelecting = getSelection()?.type === 'Range';
  const travel = event.clientX - start.x;
  const isSideways = Math.abs(travel) > Math.max(LONGEST_PRESS, Math.abs(event.clientY - start.y));
  const strip = isSideways && !isByKeyboard && !isSelecting ? findStrip(event.target) : undefined;
  if (strip) {
    strip.scrollBy({ left: -travel, behavior: 'smooth' });
    event.stopImmediatePropagation();
    event.preventDefault();
  }
};

/** A mouse that is dragged over texts and pictures would mark them, and then nothing moves. */
const preventSelecting = (event: Event) => {
  const isTyping = event.target instanceof Element && event.target.matches('input, textarea');
  if (!isTyping && findStrip(event.target)) {
    event.preventDefault();
  }
};

/**
 * Most mice can't scroll sideways, so the cards beside the first would be out of reach. To browsers a
 * drag that ends on the element where it began is a click, which would open the card.
 */
export const swipeByMouse = () => {
  addEventListener('mousedown', ({ clientX: x, clientY: y }) => (start = { x, y }), true);
  addEventListener('selectstart', preventSelecting, true);
  addEventListener('click', swipe, true);
};
