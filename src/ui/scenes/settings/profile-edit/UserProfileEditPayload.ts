/** What the screen for new contact data is opened with. */
export type UserProfileEditPayload = {
  /** Called when the customer has signed the change, before the screen closes. */
  onComplete?: () => void;
};
