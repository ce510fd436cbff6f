import { createAction } from '~/base/createAction';

const RELEASE_NOTES_COMPLETE = 'handleReleaseNotesFlow/RELEASE_NOTES_COMPLETE';

export const HandleReleaseNotesFlowActions = {
  RELEASE_NOTES_COMPLETE,
  complete: () => createAction(RELEASE_NOTES_COMPLETE),
} as const;
