export const PendingSuccessSpinnerStatus = {
  IDLE: 'Idle',
  PENDING: 'Pending',
  SUCCESS: 'Success',
} as const;
export type PendingSuccessSpinnerStatus =
  (typeof PendingSuccessSpinnerStatus)[keyof typeof PendingSuccessSpinnerStatus];

const { IDLE, PENDING, SUCCESS } = PendingSuccessSpinnerStatus;

/** Where the animation stands: it spins from 1 to 2, and the mark is drawn from 2 to 3. */
export const initialProgress = { [IDLE]: 0, [PENDING]: 1, [SUCCESS]: 2 } as const;

export type Motion = {
  /** Set at once, before the motion starts. */
  from?: number;
  to: number;
  duration: number;
  isRepeated?: boolean;
};

const spin: Motion = { from: 1, to: 2, duration: 1500, isRepeated: true };

/** How the spinner gets to its status; nothing moves when it had the same one before. */
export const getMotion = (
  previous: PendingSuccessSpinnerStatus | undefined,
  status: PendingSuccessSpinnerStatus,
): Motion | undefined => {
  if (previous === status) {
    return undefined;
  }
  switch (status) {
    case PENDING:
      return spin;
    case SUCCESS:
      return previous === IDLE ? { from: 2, to: 3, duration: 900 } : { to: 3, duration: 1800 };
    case IDLE:
      return previous && { to: 0, duration: previous === SUCCESS ? 3600 : 1800 };
  }
};
