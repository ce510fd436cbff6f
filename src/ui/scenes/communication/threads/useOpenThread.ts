import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { getCommunicationCategoryLabel } from '~/api/queries/messages/getCommunicationCategoryLabel';
import { getListMessagesQueryCategoryKey } from '~/api/queries/messages/useListMessages';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { MessageThread } from '~/api/types/messages';
import { localeSelector } from '~/content/locale/localeReducer';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { isOptimisticThreadKey } from '../thread/optimisticMessages';
import type { useCommunicationEntry } from './useCommunicationEntry';

export const useOpenThread = ({
  advisors,
  categories,
  configuration,
  readConfiguration,
}: ReturnType<typeof useCommunicationEntry>) => {
  const locale = useSelector(localeSelector.locale);
  const { navigateOverlayRequest } = useAppNavigation();

  return async (thread: MessageThread) => {
    const { threadKey, subject, isPrivate, categoryId, advisorKey, hasUnreadMessages } = thread;
    if (!configuration) {
      await readConfiguration();
      return;
    }
    if (isOptimisticThreadKey(threadKey)) {
      return;
    }
    if (hasUnreadMessages) {
      void queryClient.invalidateQueries({ queryKey: [notificationsCountQueryCategory] });
      // The messages read last don't hold the new one.
      void queryClient.invalidateQueries({
        queryKey: getListMessagesQueryCategoryKey({ threadKey }),
      });
    }
    const category = categories.find(({ id }) => id === categoryId);
    const payload = {
      threadKey,
      threadHeaderProps: {
        subject,
        isPrivate,
        advisor: advisorKey
          ? advisors.find((advisor) => advisor.advisorKey === advisorKey)
          : undefined,
        categoryLabel: (category && getCommunicationCategoryLabel(category, locale)) ?? '',
      },
      communicationConfiguration: configuration,
    };
    navigateOverlayRequest(SceneProcedures.communicationThreadScene(payload));
  };
};
