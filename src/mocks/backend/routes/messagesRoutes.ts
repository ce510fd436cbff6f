import {
  listAdvisorsResponse,
  listLegacyAdvisorsResponseStub,
} from '~/mocks/stubs/messages/advisors';
import {
  createCommunicationAttachmentResponse,
  getCommunicationAttachmentResponse,
  getCommunicationConfigurationResponse,
} from '~/mocks/stubs/messages/communicationAttachments';
import { listCommunicationCategoriesResponse } from '~/mocks/stubs/messages/communicationCategories';
import {
  createMessageResponse,
  createThreadResponse,
  listMessagesResponse,
  listThreadsResponse,
} from '~/mocks/stubs/messages/messageStubs';
import {
  joinNetmeetingResponseStub,
  listNetmeetingsResponseStub,
} from '~/mocks/stubs/messages/netmeetings';
import type { MockRoute } from '../MockRoute';
import { each, fixed } from '../stubReplies';

export const messagesRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_MESSAGES', each(() => listMessagesResponse)],
  ['POST', 'CREATE_MESSAGE', each(() => createMessageResponse)],
  ['POST', 'CREATE_THREAD', fixed(() => createThreadResponse())],
  ['GET', 'LIST_COMMUNICATION_CATEGORIES', fixed(() => listCommunicationCategoriesResponse())],
  ['POST', 'LIST_ADVISORS', each(() => listAdvisorsResponse)],
  ['POST', 'LIST_THREADS', fixed(() => listThreadsResponse())],
  ['GET', 'GET_COMMUNICATION_ATTACHMENT', each(() => getCommunicationAttachmentResponse)],
  ['POST', 'CREATE_COMMUNICATION_ATTACHMENT', each(() => createCommunicationAttachmentResponse)],
  ['GET', 'GET_COMMUNICATION_CONFIGURATION', fixed(() => getCommunicationConfigurationResponse())],
  ['GET', 'LIST_LEGACY_ADVISORS', each(() => listLegacyAdvisorsResponseStub)],
  ['GET', 'JOIN_NETMEETING', fixed(() => joinNetmeetingResponseStub())],
  ['GET', 'LIST_NETMEETINGS', fixed(() => listNetmeetingsResponseStub())],
];
