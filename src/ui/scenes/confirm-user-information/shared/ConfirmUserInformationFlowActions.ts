import { createAction } from '~/app/store/createAction';

const COMPLETE = 'handleConfirmUserInformationFlow/COMPLETE';

export const ConfirmUserInformationFlowActions = {
  COMPLETE,
  complete: () => createAction(COMPLETE),
} as const;
