import { getCommunicationConfigurationResponse } from '~/mocks/stubs/messages/communicationConfiguration';
import {
  joinNetmeetingResponseStub,
  listNetmeetingsResponseStub,
} from '~/mocks/stubs/messages/netmeetings';
import type { MockRoute } from '../MockRoute';
import { messageReplies } from '../messageReplies';
import { each, fixed, handler } from '../stubReplies';

export const messagesRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_MESSAGES', each(() => messageReplies.listMessages)],
  ['POST', 'CREATE_MESSAGE', each(() => messageReplies.createMessage)],
  ['POST', 'CREATE_THREAD', each(() => messageReplies.createThread)],
  ['GET', 'LIST_COMMUNICATION_CATEGORIES', each(() => messageReplies.listCategories)],
  ['POST', 'LIST_ADVISORS', each(() => messageReplies.listAdvisors)],
  ['POST', 'LIST_THREADS', each(() => messageReplies.listThreads)],
  ['GET', 'GET_COMMUNICATION_ATTACHMENT', handler(() => messageReplies.download)],
  ['POST', 'CREATE_COMMUNICATION_ATTACHMENT', handler(() => messageReplies.upload)],
  ['GET', 'GET_COMMUNICATION_CONFIGURATION', fixed(() => getCommunicationConfigurationResponse())],
  ['GET', 'LIST_LEGACY_ADVISORS', each(() => messageReplies.listOwnAdvisors)],
  ['GET', 'JOIN_NETMEETING', fixed(() => joinNetmeetingResponseStub())],
  ['GET', 'LIST_NETMEETINGS', fixed(() => listNetmeetingsResponseStub())],
];
