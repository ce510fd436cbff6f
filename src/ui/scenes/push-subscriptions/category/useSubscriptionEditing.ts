import { useState } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PushNotificationCategory } from '../shared/pushNotificationCategories';
import type {
  PushNotificationSubscriptionConfig,
  PushNotificationSubscriptionEntry,
} from '../subscriptionRecords';
import {
  addConfig,
  getShownConfigs,
  removeConfig,
  type SubscriptionEdits,
} from './subscriptionEdits';

const SubscriptionMenuAction = { EDIT: 0, DELETE: 1 } as const;

type LabelKey =
  'chooseAccountText' | 'contextMenuTitle' | 'contextMenuActionEdit' | 'contextMenuActionRemove';

/** The accounts that the customer wants to hear of, as they are being changed. */
export const useSubscriptionEditing = (
  category: PushNotificationCategory,
  entries: readonly PushNotificationSubscriptionEntry[],
) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PUSH_NOTIFICATION_SUBSCRIPTION);
  const { navigateRequest } = useAppNavigation();
  const [edits, setEdits] = useState<SubscriptionEdits>({
    added: [],
    removed: [],
    isOn: entries.length > 0,
  });

  const setSubscriptionsConfig = (config: PushNotificationSubscriptionConfig) =>
    setEdits((current) => addConfig(current, config));

  const chooseAccount = () =>
    navigateRequest(
      MutedSceneProcedures.pushNotificationSubscriptionAccountSelectionScene({
        title: labels.chooseAccountText,
        category,
        setSubscriptionsConfig,
        alreadySubscribedAccounts: [
          ...entries.flatMap(({ config }) => config ?? []),
          ...edits.added,
        ].map(({ accountCombinedKey }) => accountCombinedKey),
      }),
    );

  const openContextMenu = async (config: PushNotificationSubscriptionConfig) => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.contextMenuTitle,
      actions: [
        {
          id: SubscriptionMenuAction.EDIT,
          title: labels.contextMenuActionEdit,
          icon: 'arrowReturn',
        },
        { id: SubscriptionMenuAction.DELETE, title: labels.contextMenuActionRemove, icon: 'trash' },
      ],
    });
    if (payload?.actionId === SubscriptionMenuAction.EDIT) {
      navigateRequest(
        MutedSceneProcedures.pushNotificationSubscriptionAccountConfigureScene({
          title: config.accountName,
          category,
          existingSubscription: config,
          setSubscriptionsConfig,
        }),
      );
    } else if (payload?.actionId === SubscriptionMenuAction.DELETE) {
      setEdits((current) => removeConfig(current, config));
    }
  };

  return {
    edits,
    shownConfigs: getShownConfigs(edits, entries),
    setIsOn: (isOn: boolean) => setEdits((current) => ({ ...current, isOn })),
    chooseAccount,
    openContextMenu,
  };
};
