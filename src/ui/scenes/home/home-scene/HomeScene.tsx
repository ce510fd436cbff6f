import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useRefreshAccounts } from '~/core/accountHolders/useRefreshAccounts';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { SpokenHeading } from '~/ui/components/text/SpokenHeading';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Dashboard } from '~/ui/scenes/home/dashboard/Dashboard';
import { useDashboardModules } from './useDashboardModules';

const HomeSceneView = () => {
  const { bg, fg } = colorScheme.commonColors.dashboard;
  useFocusAwareStatusBar(fg.theme);
  const { generalLabels } = useLabelProvider();
  const modules = useDashboardModules();
  const refreshAccounts = useRefreshAccounts();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await refreshAccounts();
    setRefreshing(false);
  };
  return (
    <View style={[styles.scene, { backgroundColor: bg.color }]} testID="HomeScene">
      <SpokenHeading text={generalLabels.accessibilityNavigationHomeTab} style={styles.heading} />
      <Dashboard
        modules={modules}
        refreshing={refreshing}
        onRefresh={refresh}
        moduleTestID="currencyConverterModule"
      />
    </View>
  );
};

export const HomeScene = sceneConnect(HomeSceneView, { sceneType: SceneType.HOME });

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden' },
  heading: { position: 'absolute', top: 0, left: 0, right: 0 },
});
