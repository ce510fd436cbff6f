import { SwipeApproveState } from './SwipeApproveState';

export type LookChange =
  | 'toIdleState'
  | 'toButtonState'
  | 'toUndeterminedState'
  | 'toBubble'
  | 'fromButtonToIdleState'
  | 'fromIdleToButtonState';

export type IconChange =
  | 'resetToArrow'
  | 'returnToArrow'
  | 'playPending'
  | 'playSuccess'
  | 'playPendingAndSuccess'
  | 'skipArrow';

type SwipeApproveTransition = {
  readonly look?: LookChange;
  readonly icon?: IconChange;
};

const { UNDETERMINED, SWIPE_IDLE, BUTTON_IDLE, PENDING, SUCCESS, FAILURE } = SwipeApproveState;

const sink = { look: 'toUndeterminedState' } as const;
const reopen = { look: 'toIdleState', icon: 'returnToArrow' } as const;
const showButton = { look: 'toButtonState', icon: 'skipArrow' } as const;
// Success always ends in the bubble, also when its form skipped a state or changed it twice between
// two draws: the bubble is the customer's way out.
const succeedAtOnce = { look: 'toBubble', icon: 'playPendingAndSuccess' } as const;

const transitions: {
  readonly [From in SwipeApproveState]: {
    readonly [To in SwipeApproveState]?: SwipeApproveTransition;
  };
} = {
  [UNDETERMINED]: {
    [SWIPE_IDLE]: { look: 'toIdleState', icon: 'resetToArrow' },
    [BUTTON_IDLE]: showButton,
    [SUCCESS]: succeedAtOnce,
  },
  // The swipe itself has started the pending look.
  [SWIPE_IDLE]: {
    [BUTTON_IDLE]: { look: 'fromIdleToButtonState' },
    [UNDETERMINED]: sink,
    [SUCCESS]: succeedAtOnce,
  },
  [BUTTON_IDLE]: {
    [SWIPE_IDLE]: { look: 'fromButtonToIdleState' },
    [PENDING]: { look: 'toBubble', icon: 'playPending' },
    [UNDETERMINED]: sink,
    [SUCCESS]: succeedAtOnce,
  },
  [PENDING]: {
    [SWIPE_IDLE]: reopen,
    [BUTTON_IDLE]: showButton,
    [UNDETERMINED]: sink,
    [SUCCESS]: { look: 'toBubble', icon: 'playSuccess' },
  },
  // A bubble that still says "done" must not submit again when it is pressed.
  [SUCCESS]: { [SWIPE_IDLE]: reopen, [BUTTON_IDLE]: showButton, [UNDETERMINED]: sink },
  [FAILURE]: { [SWIPE_IDLE]: reopen, [BUTTON_IDLE]: showButton, [SUCCESS]: succeedAtOnce },
};

/** What a change of state starts; a failure waits for what its form makes of it. */
export const getSwipeApproveTransition = (
  from: SwipeApproveState,
  to: SwipeApproveState,
): SwipeApproveTransition => transitions[from][to] ?? {};
