/**
 * For what a form is filled with: a change sends all of it back, and would undo what somebody else
 * has changed since it was last read. Before `isFetchedAfterMount`, a hook gives what was read then.
 */
export const readAnew = { staleTime: 0 };
