import { pushNotificationsEnrollmentResponseStub } from '~/mocks/stubs/users/userReplies';
import type { MockRoute } from '../MockRoute';
import { each, unwritten } from '../stubReplies';

export const subscriptionsRoutes: readonly MockRoute[] = [
  ['PUT', 'UPDATE_MESSAGE_SUBSCRIPTION', unwritten('updateMessageSubscriptionResponseStub')],
  ['POST', 'PUSH_NOTIFICATIONS_ENROLLMENT', each(() => pushNotificationsEnrollmentResponseStub)],
  ['DELETE', 'REVOKE_MESSAGE_SUBSCRIPTION', unwritten('revokeMessageSubscriptionResponseStub')],
  [
    'POST',
    'ADD_MESSAGE_SUBSCRIPTIONS_EVENT',
    unwritten('addMessageSubscriptionsEventResponseStub'),
  ],
  [
    'GET',
    'GET_MESSAGE_SUBSCRIPTIONS_EVENT_INFO',
    unwritten('getMessageSubscriptionsEventInfoResponseStub'),
  ],
  [
    'GET',
    'GET_MESSAGE_SUBSCRIPTIONS_CONTACT_CHANNELS',
    unwritten('getMessageSubscriptionsContactChannelsResponseStub'),
  ],
  [
    'GET',
    'GET_MESSAGE_SUBSCRIPTIONS_CONTACT_CHANNELS_V2',
    unwritten('getMessageSubscriptionsContactChannelsV2ResponseStub'),
  ],
  ['GET', 'LIST_MESSAGE_SUBSCRIPTIONS', unwritten('listMessageSubscriptionsResponseStub')],
];
