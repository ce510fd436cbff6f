/** How far a submission by swipe has come; held by the form that submits. */
export const SwipeApproveState = {
  UNDETERMINED: 'Undetermined',
  SWIPE_IDLE: 'SwipeIdle',
  BUTTON_IDLE: 'ButtonIdle',
  PENDING: 'Pending',
  SUCCESS: 'Success',
  FAILURE: 'Failure',
} as const;
export type SwipeApproveState = (typeof SwipeApproveState)[keyof typeof SwipeApproveState];
