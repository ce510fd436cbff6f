import { useLayoutEffect } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId } from '~/ui/components/dialog/dialogConstants';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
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
  const { accounts, isLoading, error, selectedAccounts, isEmpty, select, store } =
    useAccountSelection();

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
    const canChoose = Boolean(accounts?.length);
    if (canChoose && isEmpty) {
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
    if (!canChoose || (await storeSelection())) {
      requestAnimationFrame(navigateCloseOverlay);
    }
  });

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <HeaderCloserN5 onPress={closeScene} /> });
  }, [navigation, closeScene]);

  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isLoading}>
        {!accounts && error && <FailedSceneView error={error} />}
        {accounts && (
          <SettingsModuleAccount
            error={error}
            availableAccounts={accounts}
            currentDashboardAccounts={selectedAccounts}
            onAccountSelectionChange={select}
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Which accounts the home screen shows. */
export const DashboardSettingsModuleAccountScene = sceneConnect(DashboardSettingsModuleAccount, {
  sceneType: SceneType.DASHBOARD_SETTINGS_MODULE_ACCOUNT,
});
