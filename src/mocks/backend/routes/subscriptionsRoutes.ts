import { eventInfo, getFeeAccount, getSubscriptions } from '~/mocks/customer/subscriptions';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { pushNotificationsEnrollmentResponseStub } from '~/mocks/stubs/users/userReplies';
import type { MockRoute } from '../MockRoute';
import { each, handler } from '../stubReplies';
import { addSubscriptions, listContactChannels, revokeSubscription } from '../subscriptionReplies';

export const subscriptionsRoutes: readonly MockRoute[] = [
  ['POST', 'PUSH_NOTIFICATIONS_ENROLLMENT', each(() => pushNotificationsEnrollmentResponseStub)],
  ['DELETE', 'REVOKE_MESSAGE_SUBSCRIPTION', revokeSubscription],
  ['POST', 'ADD_MESSAGE_SUBSCRIPTIONS_EVENT', addSubscriptions],
  ['GET', 'GET_MESSAGE_SUBSCRIPTIONS_EVENT_INFO', each(() => () => eventInfo)],
  ['GET', 'GET_MESSAGE_SUBSCRIPTIONS_CONTACT_CHANNELS', handler(() => listContactChannels)],
  ['GET', 'GET_MESSAGE_SUBSCRIPTIONS_CONTACT_CHANNELS_V2', handler(() => listContactChannels)],
  ['GET', 'LIST_MESSAGE_SUBSCRIPTIONS', each(() => getSubscriptions)],
  ['GET', 'GET_FEE_ACCOUNT', each(() => getFeeAccount)],
  ['PUT', 'UPDATE_FEE_ACCOUNT', each(() => () => signingBundleOperationStub())],
  // After the fee account, whose address its pattern fits, too.
  ['PUT', 'UPDATE_MESSAGE_SUBSCRIPTION', each(() => () => signingBundleOperationStub())],
];
