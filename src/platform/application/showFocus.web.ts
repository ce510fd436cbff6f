/** The page of a scroller that stops at pages. What it holds may be drawn elsewhere, behind another one. */
const findPage = (element: Element | null): Element | null =>
  element && getComputedStyle(element).scrollSnapAlign === 'none'
    ? findPage(element.parentElement)
    : element;

/** A browser scrolls to what Tab has reached, but not to a card of which it sees an edge. */
const scrollToFocus = ({ key, target }: KeyboardEvent) => {
  if (key === 'Tab' && target instanceof Element) {
    for (const element of [target, findPage(target)]) {
      element?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    }
  }
};

export const showFocus = () => addEventListener('keyup', scrollToFocus);
