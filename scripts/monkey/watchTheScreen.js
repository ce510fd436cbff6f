/** All that the customer can read or hear now. The buttons of closed panels tell what was filled in there. */
const readScreen = () => {
  const lines = [];
  const walker = document.createTreeWalker(
    document.body,
    NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT,
    (node) =>
      node.nodeType === Node.TEXT_NODE ||
      (!node.inert && node.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
        ? NodeFilter.FILTER_ACCEPT
        : NodeFilter.FILTER_REJECT,
  );
  while (walker.nextNode()) {
    const { data, value, ariaLabel } = walker.currentNode;
    lines.push(data, value, ariaLabel);
  }
  return lines.flatMap((line) => line?.split(', ') ?? []).filter((line) => line.trim());
};

/** What an order may follow from. A form can be closed while it is being sent, and shows nothing then. */
const closers = '[data-testid=closeOverlayButton], [aria-label=Luk]';
const controls = `[role=button]:not(${closers}), [role=switch], [data-testid=swipeToApproveHandle]`;
/** Whoever is asked whether they are sure answers for what lies beneath. */
const questions = '[role=dialog], [role=alertdialog]';

/** Gives a function that tells what the screen showed when the customer last pressed something. */
export const watchTheScreen = () => {
  let lines = [];
  const look = ({ target }) => {
    if (target instanceof Element && target.closest(controls) && !target.closest(questions)) {
      lines = readScreen();
    }
  };
  for (const event of ['pointerdown', 'keydown']) {
    window.addEventListener(event, look, true);
  }
  return () => lines;
};
