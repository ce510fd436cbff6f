// React tells development tools of each change to the page. Loaded before React, this notes which
// rows of accounts and of payments it drew.

const PERFORMED_WORK = 1;

/** The list's own cells, which know how to draw an item, are passed over for what they hold. */
const getRow = ({ memoizedProps: props }) =>
  props?.renderItem
    ? undefined
    : (props?.item?.account?.accountCombinedKey ?? props?.item?.paymentItemCombinedKey);

const noteDrawn = (fiber, rowAbove) => {
  const row = rowAbove ?? getRow(fiber);
  if (row && fiber.flags & PERFORMED_WORK) {
    window.drawnRows.add(row);
  }
  // What is below is as it was if the children are still the same.
  if (fiber.child !== fiber.alternate?.child) {
    for (let { child } = fiber; child; child = child.sibling) {
      noteDrawn(child, row);
    }
  }
};

window.drawnRows = new Set();
window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_, { current }) => noteDrawn(current),
  onCommitFiberUnmount: () => {},
};
