import { useLayoutEffect } from 'react';
import { useGlobalActivity } from '~/app/globalActivity/useGlobalActivity';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { HeaderCloserN5 } from '~/ui/navigation5/header/HeaderCloserN5';
import { SceneType } from '~/ui/navigation5/SceneType';
import { type SceneProps, sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { SettingsModuleAccount } from './SettingsModuleAccount';
import { useAccountSelection } from './useAccountSelection';

const activityId = 'SubmitDashboardAccounts';

type Labels =
  | 'errorMessageMinimumAccountsTitle'
  | 'errorMessageMinimumAccounts'
  | 'errorMessageMinimumAccountsButton';

const DashboardSettingsModuleAccount = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<Labels>();
  const { navigateCloseOverlay } = useAppNavigation();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { accounts, selectedAccounts, isEmpty, select, store } = useAccountSelection();

  const storeSelection = async () => {
    await startGlobalActivity(activityId);
    try {
      await store();
      return true;
    } catch {
      // Reported by the request. The customer can try again.
      return false;
    } finally {
      await stopGlobalActivity(activityId);
    }
  };

  const closeScene = useSinglePress(async () => {
    if (accounts && isEmpty) {
      await Dialog.showModal({
        title: labels.errorMessageMinimumAccountsTitle,
        message: labels.errorMessageMinimumAccounts,
        buttons: [
          {
            id: ModalButtonId.ACCEPT,
            title: labels.errorMessageMinimumAccountsButton,
            type: 'action',
          },
        ],
      });
      return;
    }
    // Without accounts there was nothing to choose.
    if (!accounts || (await storeSelection())) {
      requestAnimationFrame(navigateCloseOverlay);
    }
  });

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderCloserN5 onPress={closeScene} /> });
  }, [navigation, closeScene]);

  return accounts ? (
    <SceneBackground navHeaderTop edges={['top']}>
      <SettingsModuleAccount
        availableAccounts={accounts}
        currentDashboardAccounts={selectedAccounts}
        onAccountSelectionChange={select}
      />
    </SceneBackground>
  ) : null;
};

/** Which accounts the home screen shows. */
export const DashboardSettingsModuleAccountScene = sceneConnect(DashboardSettingsModuleAccount, {
  sceneType: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
});
