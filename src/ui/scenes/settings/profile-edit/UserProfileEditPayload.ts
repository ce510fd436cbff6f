import type { MobileNumber } from '~/api/types/users';

/** What the screen for new contact data is opened with. */
export type UserProfileEditPayload = {
  currentEmailAddress?: string;
  currentMobileNumber?: MobileNumber;
  /** Called when the customer has signed the change, before the screen closes. */
  onComplete?: () => void;
};
