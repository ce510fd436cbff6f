/*
 * Keeps the list of activities that hold the app busy, in the order they were added. Only ADD,
 * REMOVE and CLEAR_ALL change the list. The requests and the two transition actions share the same
 * namespace but pass through this reducer without effect.
 */
import type { RootState } from '~/app/store/rootReducer';
import { createAction } from '~/base/createAction';
import type { SpinnerColorTheme } from '~/ui/components/loading/Spinner';

/** How long the overlay takes to cover the app, and to uncover it. */
export const ACTIVITY_FADE_DURATION = 400;

/**
 * Identifies an activity in the list, which holds each id at most once.
 */
export type ActivityId = string | number;

export type ActivityAppearance = { backgroundColor?: string; spinnerThemeType?: SpinnerColorTheme };

/** Something that keeps the app busy, and the customer's hands off it. */
export type Activity = { id: ActivityId } & ActivityAppearance;

type ActivityRequest = { id: ActivityId; resolve: (id: ActivityId) => void };

const ADD = 'globalActivity/ADD';
const REMOVE = 'globalActivity/REMOVE';
const CLEAR_ALL = 'globalActivity/CLEAR_ALL';
const TRANSITION_IN_COMPLETE = 'globalActivity/TRANSITION_IN_COMPLETE';
const TRANSITION_OUT_COMPLETE = 'globalActivity/TRANSITION_OUT_COMPLETE';
const START_REQUEST = 'globalActivity/START_REQUEST';
const STOP_REQUEST = 'globalActivity/STOP_REQUEST';

export const GlobalActivityActions = {
  ADD,
  REMOVE,
  CLEAR_ALL,
  TRANSITION_IN_COMPLETE,
  TRANSITION_OUT_COMPLETE,
  START_REQUEST,
  STOP_REQUEST,
  // Changes no state by itself; the activity enters the list with add.
  startRequest: (
    request: ActivityRequest & ActivityAppearance & { delayAfterTransition?: number },
  ) => createAction(START_REQUEST, request),
  stopRequest: (request: ActivityRequest) => createAction(STOP_REQUEST, request),
  add: (activity: Activity) => createAction(ADD, activity),
  remove: (id: ActivityId) => createAction(REMOVE, { id }),
  clearAll: () => createAction(CLEAR_ALL),
  transitionInComplete: () => createAction(TRANSITION_IN_COMPLETE),
  transitionOutComplete: () => createAction(TRANSITION_OUT_COMPLETE),
} as const;

type GlobalActivityAction = ReturnType<
  | typeof GlobalActivityActions.add
  | typeof GlobalActivityActions.remove
  | typeof GlobalActivityActions.clearAll
>;

export type GlobalActivityState = { activityList: Activity[] };

const initialState: GlobalActivityState = { activityList: [] };

export const globalActivityReducer = (
  state = initialState,
  action: GlobalActivityAction,
): GlobalActivityState => {
  switch (action.type) {
    case ADD: {
      // Picked one by one, so that the action's type doesn't end up in the list.
      const { id, backgroundColor, spinnerThemeType } = action;
      // A second add of the same id keeps the first one's look and place. Adds aren't counted, so
      // a single remove ends the activity.
      return state.activityList.some((activity) => activity.id === id)
        ? state
        : { activityList: [...state.activityList, { id, backgroundColor, spinnerThemeType }] };
    }
    case REMOVE:
      // An id that isn't in the list leaves the activities as they are.
      return { activityList: state.activityList.filter(({ id }) => id !== action.id) };
    case CLEAR_ALL:
      return initialState;
    default:
      return state;
  }
};

export const globalActivitySelector = {
  // The oldest activity counts, and later ones wait behind it. After adding A and then B this is
  // A; removing A makes it B, and removing both makes it undefined.
  currentActivity: (state: RootState): Activity | undefined =>
    state.ui.globalActivity.activityList[0],
};
