import { deleteReceiversResponseStub } from '~/mocks/stubs/receivers/receiverReplies';
import type { MockRoute } from '../MockRoute';
import {
  createReceiver,
  deleteReceiver,
  searchReceivers,
  updateReceiver,
} from '../receiverReplies';
import { each } from '../stubReplies';

export const receiversRoutes: readonly MockRoute[] = [
  ['GET', 'GET_RECEIVERS', searchReceivers],
  ['POST', 'CREATE_RECEIVER', createReceiver],
  ['POST', 'CREATE_RECEIVER_PRIVATE', createReceiver],
  ['PUT', 'UPDATE_RECEIVER', updateReceiver],
  ['DELETE', 'DELETE_RECEIVER', deleteReceiver],
  ['POST', 'DELETE_RECEIVERS', each(() => deleteReceiversResponseStub)],
  ['POST', 'SEARCH_RECEIVERS', searchReceivers],
  ['GET', 'SEARCH_RECEIVERS_PRIVATE', searchReceivers],
];
