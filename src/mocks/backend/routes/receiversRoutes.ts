import type { SearchReceiversPayload } from '~/api/types/receivers';
import {
  createReceiverResponse,
  deleteReceiversResponseStub,
  getReceiversResponse,
  searchReceiversPrivateResponseStub,
  searchReceiversResponseStub,
  updateReceiverResponse,
} from '~/mocks/stubs/receivers/receiverReplies';
import { emptyRecord } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import { each } from '../stubReplies';

/** This search sends its paging in the query, and everything else in the body. */
const searchReceivers = each(
  () =>
    (input: Pick<SearchReceiversPayload, 'filters'>, { params }) =>
      searchReceiversResponseStub({ ...params, ...input }),
);

export const receiversRoutes: readonly MockRoute[] = [
  ['GET', 'GET_RECEIVERS', each(() => getReceiversResponse)],
  ['POST', 'CREATE_RECEIVER', each(() => createReceiverResponse)],
  ['POST', 'CREATE_RECEIVER_PRIVATE', each(() => createReceiverResponse)],
  ['PUT', 'UPDATE_RECEIVER', each(() => updateReceiverResponse)],
  ['DELETE', 'DELETE_RECEIVER', emptyRecord],
  ['POST', 'DELETE_RECEIVERS', each(() => deleteReceiversResponseStub)],
  ['POST', 'SEARCH_RECEIVERS', searchReceivers],
  ['GET', 'SEARCH_RECEIVERS_PRIVATE', each(() => searchReceiversPrivateResponseStub)],
];
