export const ACCOUNT_ITEM_HEIGHT_LARGE = 102;
export const ACCOUNT_ITEM_HEIGHT_SMALL = 70;

/** How many accounts a module shows: a large one, and small ones in the rest of its height. */
export const getSlotLayoutProps = (moduleHeight: number) => {
  const availableSpaceSmallAccounts = moduleHeight - ACCOUNT_ITEM_HEIGHT_LARGE;
  return {
    availableSpaceSmallAccounts,
    numberOfSlots: Math.max(
      0,
      Math.floor((availableSpaceSmallAccounts * 0.9) / ACCOUNT_ITEM_HEIGHT_SMALL),
    ),
  };
};
