/** A browser scrolls to what Tab has reached, but not to a card of which it sees an edge. */
const scrollToFocus = ({ key, target }: KeyboardEvent) => {
  if (key === 'Tab' && target instanceof Element) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }
};

export const showFocus = () => addEventListener('keyup', scrollToFocus);
