/** What is fetched from the customer's other banks. */
export const tinkDataItems = [
  'CHECKING_ACCOUNTS',
  'CHECKING_TRANSACTIONS',
  'SAVING_ACCOUNTS',
  'SAVING_TRANSACTIONS',
] as const;

/** The aggregation service expects the closing "&". */
export const writeTinkDataItems = (): string =>
  tinkDataItems.map((item) => `items=${item}&`).join('');
