export type TemporaryFiles = {
  /** What the customer has read, shared, picked or photographed: the phone keeps copies of it. */
  deleteAll(): void;
};
