export type TemporaryFiles = {
  /** What the customer has shared, picked or photographed: the phone keeps copies of it. */
  deleteAll(): void;
};
