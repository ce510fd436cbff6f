export const accountHoldersQueryCategory = 'accountHolders';
