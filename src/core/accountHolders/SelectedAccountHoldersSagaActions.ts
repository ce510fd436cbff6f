import type { ApiRequest } from '~/api/requests/ApiRequest';
import { createAction } from '~/base/createAction';

const UPDATE_ACCOUNT_HOLDERS = 'SelectedAccountHoldersSagaActions/UPDATE_ACCOUNT_HOLDERS';

export const SelectedAccountHoldersSagaActions = {
  UPDATE_ACCOUNT_HOLDERS,
  /** After a change of the customer's agreements: new private ones join the selection. */
  updateAccountHolders: (request: ApiRequest<object, void>) =>
    createAction(UPDATE_ACCOUNT_HOLDERS, { request }),
} as const;
