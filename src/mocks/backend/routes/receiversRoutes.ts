import { emptyRecord } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import {
  createReceiver,
  deleteReceiver,
  searchReceivers,
  updateReceiver,
} from '../receiverReplies';

export const receiversRoutes: readonly MockRoute[] = [
  ['GET', 'GET_RECEIVERS', searchReceivers],
  ['POST', 'CREATE_RECEIVER', createReceiver],
  ['POST', 'CREATE_RECEIVER_PRIVATE', createReceiver],
  ['PUT', 'UPDATE_RECEIVER', updateReceiver],
  ['DELETE', 'DELETE_RECEIVER', deleteReceiver],
  ['POST', 'DELETE_RECEIVERS', emptyRecord],
  ['POST', 'SEARCH_RECEIVERS', searchReceivers],
  ['GET', 'SEARCH_RECEIVERS_PRIVATE', searchReceivers],
];
