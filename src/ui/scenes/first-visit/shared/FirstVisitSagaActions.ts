import { createAction } from '~/base/createAction';

const ACCEPT_TERMS = 'firstVisitSaga/ACCEPT_TERMS';
const COMPLETE_ONBOARDING = 'firstVisitSaga/COMPLETE_ONBOARDING';

export const FirstVisitSagaActions = {
  ACCEPT_TERMS,
  COMPLETE_ONBOARDING,
  acceptTerms: (version: string) => createAction(ACCEPT_TERMS, { version }),
  /** Finished or skipped. */
  completeOnboarding: () => createAction(COMPLETE_ONBOARDING),
} as const;
