import { useMutation } from '@tanstack/react-query';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { MutationAccessorOptions } from '~/api/queries/MutationAccessorOptions';
import {
  getListMessagesQueryCategoryKey,
  listMessagesCategory,
} from '~/api/queries/messages/useListMessages';
import { listThreadsQueryCategory } from '~/api/queries/messages/useListThreads';
import type { ListMessagesResponse, ThreadMessage } from '~/api/types/messages';
import { messageKeyMap } from './MessageKeyMap';
import { createOptimisticMessage, type NewMessage, toFileKeys } from './optimisticMessages';

const mutationKey = ['createMessage'];

const changeMessages = (
  threadKey: string,
  change: (messages: readonly ThreadMessage[]) => readonly ThreadMessage[],
) =>
  // After a logout there is nothing left to change, and what was there must not come back.
  queryClient.setQueryData<ListMessagesResponse>(
    getListMessagesQueryCategoryKey({ threadKey }),
    (answer) => answer && { ...answer, messages: change(answer.messages) },
  );

/** Answers in a thread. The message is shown at once, and taken away when the bank refuses it. */
export const useOptmisticCreateMessage = (
  options?: MutationAccessorOptions<ThreadMessage, NewMessage, ThreadMessage>,
) => {
  const api = useApi();
  return useMutation({
    mutationKey,
    mutationFn: ({ threadKey, body, optimisticFiles }: NewMessage) =>
      api.createMessage({ threadKey, body, fileKeys: toFileKeys(optimisticFiles) }),
    onMutate: async (newMessage) => {
      const { threadKey } = newMessage;
      const message = createOptimisticMessage(newMessage);
      messageKeyMap.add(message);
      // A list that is on its way doesn't know the message yet.
      await queryClient.cancelQueries({ queryKey: getListMessagesQueryCategoryKey({ threadKey }) });
      changeMessages(threadKey, (messages) => [...messages, message]);
      return message;
    },
    onSuccess: ({ messageKey }, { threadKey }, message) => {
      messageKeyMap.replace(message, { messageKey });
      changeMessages(threadKey, (messages) =>
        messages.map((other) =>
          other.messageKey === message.messageKey ? { ...other, messageKey } : other,
        ),
      );
      void queryClient.invalidateQueries({ queryKey: [listThreadsQueryCategory] });
    },
    onError: (_error, { threadKey }, message) => {
      changeMessages(threadKey, (messages) =>
        messages.filter(({ messageKey }) => messageKey !== message?.messageKey),
      );
    },
    onSettled: () => {
      // Read anew before the last one has ended, the lists would lack it.
      if (queryClient.isMutating({ mutationKey }) === 1) {
        void queryClient.invalidateQueries({ queryKey: [listMessagesCategory] });
      }
    },
    ...options,
  });
};
