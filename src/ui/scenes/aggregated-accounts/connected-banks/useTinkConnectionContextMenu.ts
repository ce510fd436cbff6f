import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { useTinkFlow } from '../shared/useTinkFlow';
import {
  type DeletionLabels,
  useDeleteTinkCredentialsDialog,
} from './useDeleteTinkCredentialsDialog';

const TinkConnectionMenuAction = { VIEW: 0, DELETE: 1, REFRESH: 2 } as const;

type Labels = DeletionLabels &
  Readonly<
    Record<
      | 'providerContextMenuTitle'
      | `providerContextMenu${'ShowConsent' | 'Refresh' | 'Delete'}Label`,
      string
    >
  >;

/** What the customer can do with a connected bank. */
export const useTinkConnectionContextMenu = () => {
  const { labels } = useLabelProvider<Labels>(SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS);
  const { navigateOverlayRequest } = useAppNavigation();
  const { startRefreshFlow } = useTinkFlow();
  const { deleteCredentials, isDeleting } = useDeleteTinkCredentialsDialog(labels);
  const { VIEW, REFRESH, DELETE } = TinkConnectionMenuAction;

  const onContextMenuPress = async (tinkAccountHolder: TinkAccountHolder) => {
    // A bank may have left the list of those that can be connected.
    const refresh = {
      id: REFRESH,
      title: labels.providerContextMenuRefreshLabel,
      icon: 'recycle',
    } as const;
    const { payload } = await Dialog.showActionSheet({
      title: labels.providerContextMenuTitle,
      actions: [
        { id: VIEW, title: labels.providerContextMenuShowConsentLabel, icon: 'eye' },
        ...(tinkAccountHolder.associatedProvider ? [refresh] : []),
        { id: DELETE, title: labels.providerContextMenuDeleteLabel, icon: 'trash' },
      ],
    });
    switch (payload?.actionId) {
      case VIEW:
        navigateOverlayRequest(SceneProcedures.tinkProviderConsentScene({ tinkAccountHolder }));
        break;
      case REFRESH:
        startRefreshFlow(tinkAccountHolder);
        break;
      case DELETE:
        await deleteCredentials(tinkAccountHolder.credential);
        break;
      default:
    }
  };
  return { onContextMenuPress, isDeleting };
};
