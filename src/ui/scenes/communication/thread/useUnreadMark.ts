import { useEffect } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { listThreadsQueryCategory } from '~/api/queries/messages/useListThreads';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { ListThreadsResponse } from '~/api/types/messages';

const isMarkedUnread = (threadKey: string) =>
  queryClient
    .getQueriesData<ListThreadsResponse>({ queryKey: [listThreadsQueryCategory] })
    .some(([, answer]) =>
      answer?.threads.some((thread) => thread.threadKey === threadKey && thread.hasUnreadMessages),
    );

/** The bank marks messages as read when it gives them out: then list and count are read again. */
export const useUnreadMark = (readThreadKey: string | undefined) => {
  useEffect(() => {
    if (readThreadKey && isMarkedUnread(readThreadKey)) {
      void queryClient.invalidateQueries({ queryKey: [listThreadsQueryCategory] });
      void queryClient.invalidateQueries({ queryKey: [notificationsCountQueryCategory] });
    }
  }, [readThreadKey]);
};
