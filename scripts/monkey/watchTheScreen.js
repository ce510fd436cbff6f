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

/** Can be pressed while a form is being sent, which shows less then. Nothing is ordered by them. */
const bystanders = '[data-testid=closeOverlayButton], [aria-label=Luk], [aria-label="Se dokument"]';
/** What an order may follow from. */
const controls = `[role=button]:not(${bystanders}), [role=switch], [data-testid=swipeToApproveHandle]`;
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
