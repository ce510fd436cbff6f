import { createAction } from '~/base/createAction';

const COMPLETE = 'handleApplePaySplashScreenFlow/COMPLETE';

export const ApplePaySplashScreenFlowActions = {
  COMPLETE,
  complete: () => createAction(COMPLETE),
} as const;
