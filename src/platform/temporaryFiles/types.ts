export type TemporaryFiles = {
  /** One that nobody needs any more. */
  delete(address: string): void;
  /** What the customer has read, shared, picked or photographed: the phone keeps copies of it. */
  deleteAll(): void;
};
