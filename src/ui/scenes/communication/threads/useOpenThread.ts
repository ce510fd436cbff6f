import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { getCommunicationCategoryLabel } from '~/api/queries/messages/getCommunicationCategoryLabel';
import { getListMessagesQueryCategoryKey } from '~/api/queries/messages/useListMessages';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { MessageThread } from '~/api/types/messages';
import { localeSelector } from '~/content/locale/localeReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { isOptimisticThreadKey } from '../thread/optimisticMessages';
import type { useCommunicationEntry } from './useCommunicationEntry';

export const useOpenThread = ({
  advisors,
  categories,
  configuration,
}: ReturnType<typeof useCommunicationEntry>) => {
  const locale = useSelector(localeSelector.locale);
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();

  return async (thread: MessageThread) => {
    const { threadKey, subject, isPrivate, categoryId, advisorKey, hasUnreadMessages } = thread;
    if (isOptimisticThreadKey(threadKey)) {
      return;
    }
    const { data, error } = configuration.data ? configuration : await configuration.refetch();
    if (!data) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
      return;
    }
    if (!isOpen()) {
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
      communicationConfiguration: data,
    };
    navigateOverlayRequest(SceneProcedures.communicationThreadScene(payload));
  };
};
