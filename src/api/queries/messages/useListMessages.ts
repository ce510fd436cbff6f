import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type { ListMessagesResponse, ThreadMessage } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { getDateInstance } from '~/base/helpers/dates';

export const listMessagesCategory = 'listMessages';

type Payload = { readonly threadKey: string };

export const getListMessagesQueryCategoryKey = (payload?: Payload): QueryKey => [
  listMessagesCategory,
  payload,
];

export const readMessages = async (
  api: VyxApi,
  payload: Payload,
): Promise<ListMessagesResponse> => {
  const { messages } = await api.listMessages(payload);
  return {
    messages: (messages ?? []).map((message) => ({
      ...message,
      body: message.body ?? '',
      attachments: message.attachments ?? [],
      createdTimestamp: message.createdTimestamp ?? '',
    })),
  };
};

/** The oldest first. */
const selectMessages = ({ messages }: ListMessagesResponse, threadKey = '') =>
  messages
    .map((message) => ({ ...message, threadKey }))
    .sort(
      (a, b) =>
        Number(getDateInstance(a.createdTimestamp)) - Number(getDateInstance(b.createdTimestamp)),
    );

export const useListMessages = (
  payload?: Payload,
  options?: QueryAccessorOptions<ListMessagesResponse, readonly ThreadMessage[]>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getListMessagesQueryCategoryKey(payload),
    queryFn: () =>
      readMessages(api, assertExists(payload, 'Expected payload to exist in listMessages query')),
    select: (answer) => selectMessages(answer, payload?.threadKey),
    enabled: payload !== undefined,
    ...options,
  });
};
