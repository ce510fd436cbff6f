export type StoreRating = {
  isSupported: boolean;
  /** Rejects when the store's prompt cannot be shown. Stores do not tell what the customer did. */
  request(): Promise<void>;
};
