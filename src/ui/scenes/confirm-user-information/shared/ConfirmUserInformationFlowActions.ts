import { createAction } from '~/base/createAction';

const COMPLETE = 'handleConfirmUserInformationFlow/COMPLETE';

export const ConfirmUserInformationFlowActions = {
  COMPLETE,
  complete: () => createAction(COMPLETE),
} as const;
