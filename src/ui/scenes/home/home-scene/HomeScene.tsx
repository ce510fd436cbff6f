import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefreshAccounts } from '~/app/accountHolders/useRefreshAccounts';
import { useFocusAwareStatusBar } from '~/app/helpers/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { Dashboard } from '~/ui/scenes/home/dashboard/Dashboard';
import { useDashboardModules } from './useDashboardModules';

const HomeSceneView = () => {
  const { bg, fg } = colorScheme.commonColors.dashboard;
  useFocusAwareStatusBar(fg.theme);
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

const styles = StyleSheet.create({ scene: { flex: 1, overflow: 'hidden' } });
