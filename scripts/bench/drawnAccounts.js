// React tells development tools of each change to the page. Loaded before React, this notes which
// rows of the accounts it drew.

const PERFORMED_WORK = 1;

/** The list's own cells, which know how to draw an item, are passed over for what they hold. */
const getAccount = ({ memoizedProps: props }) =>
  props?.renderItem ? undefined : props?.item?.account?.accountCombinedKey;

const noteDrawn = (fiber, row) => {
  const account = row ?? getAccount(fiber);
  if (account && fiber.flags & PERFORMED_WORK) {
    window.drawnAccounts.add(account);
  }
  // What is below is as it was if the children are still the same.
  if (fiber.child !== fiber.alternate?.child) {
    for (let { child } = fiber; child; child = child.sibling) {
      noteDrawn(child, account);
    }
  }
};

window.drawnAccounts = new Set();
window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_, { current }) => noteDrawn(current),
  onCommitFiberUnmount: () => {},
};
