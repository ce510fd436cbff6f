import { createAction } from '~/base/createAction';

const ODD_COMPLETE = 'handleOngoingDueDiligenceFlow/ODD_COMPLETE';

export const OngoingDueDiligenceFlowActions = {
  ODD_COMPLETE,
  complete: (response: { proceed: boolean }) => createAction(ODD_COMPLETE, { response }),
} as const;
