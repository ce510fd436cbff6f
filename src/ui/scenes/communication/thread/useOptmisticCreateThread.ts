import { useMutation } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import {
  getListMessagesQueryCategoryKey,
  readMessages,
} from '~/api/queries/messages/useListMessages';
import { getListThreadsQueryCategoryKey } from '~/api/queries/messages/useListThreads';
import type { ListMessagesResponse, ListThreadsResponse } from '~/api/types/messages';
import { createLogger } from '~/base/createLogger';
import { messageKeyMap } from './MessageKeyMap';
import {
  type CreateThreadValues,
  createOptimisticMessage,
  createOptimisticThread,
  type NewMessage,
  parseAdvisorOptions,
  toFileKeys,
} from './optimisticMessages';

const logger = createLogger('useOptmisticCreateThread');

type NewThread = {
  readonly values: CreateThreadValues;
  /** Its `threadKey` stands for the thread until the bank has given it one. */
  readonly firstMessage: NewMessage;
};

const setMessages = (threadKey: string, answer: ListMessagesResponse) =>
  queryClient.setQueryData(getListMessagesQueryCategoryKey({ threadKey }), answer);

/** The thread exists already: without its messages, the one shown so far stays. */
const readNewMessages = async (api: VyxApi, threadKey: string) => {
  try {
    return await readMessages(api, { threadKey });
  } catch (error) {
    logger.warn('Unable to read the messages of a new thread', error);
    return undefined;
  }
};

/**
 * Starts a thread with its first message. Both are shown at once: the thread in the list of those
 * for whom the customer acts, `agreements`.
 */
export const useOptmisticCreateThread = (agreements: readonly string[]) => {
  const api = useApi();
  const threadsKey = getListThreadsQueryCategoryKey({ agreements });
  return useMutation({
    mutationFn: ({ values, firstMessage }: NewThread) =>
      api.createThread({
        agreementCombinedKey: values.agreementCombinedKey,
        categoryId: values.categoryId,
        isPrivate: values.isPrivate,
        subject: values.subject,
        messageBody: firstMessage.body,
        fileKeys: toFileKeys(firstMessage.optimisticFiles),
        ...parseAdvisorOptions(values.advisor),
      }),
    onMutate: async ({ values, firstMessage }) => {
      const { threadKey, optimisticCreatedByName } = firstMessage;
      const message = createOptimisticMessage(firstMessage);
      messageKeyMap.add(message);
      setMessages(threadKey, { messages: [message] });
      await queryClient.cancelQueries({ queryKey: threadsKey });
      // A list that was never loaded must not pass for one that holds this thread only.
      queryClient.setQueryData<ListThreadsResponse>(
        threadsKey,
        (answer) =>
          answer && {
            ...answer,
            threads: [
              ...answer.threads,
              createOptimisticThread(values, threadKey, optimisticCreatedByName),
            ],
          },
      );
      return message;
    },
    onSuccess: async ({ threadKey }, _newThread, message) => {
      const answer = await readNewMessages(api, threadKey);
      const [firstMessage] = answer?.messages ?? [];
      if (answer && firstMessage) {
        messageKeyMap.replace(message, firstMessage);
        setMessages(threadKey, answer);
      } else {
        setMessages(threadKey, { messages: [{ ...message, threadKey }] });
        // Asked for again when the thread is opened the next time.
        void queryClient.invalidateQueries({
          queryKey: getListMessagesQueryCategoryKey({ threadKey }),
          refetchType: 'none',
        });
      }
    },
    onSettled: () => {
      // Nobody waits for it: the customer writes on, or has the text back.
      void queryClient.invalidateQueries({ queryKey: threadsKey });
    },
  });
};
