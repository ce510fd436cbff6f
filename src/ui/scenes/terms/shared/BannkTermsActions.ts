import { createAction } from '~/base/createAction';

const ACCEPT_TERMS_SUCCESS = 'bankTermsSaga/ACCEPT_TERMS_SUCCESS';

export const BannkTermsActions = {
  ACCEPT_TERMS_SUCCESS,
  acceptTermsSuccess: () => createAction(ACCEPT_TERMS_SUCCESS),
} as const;
