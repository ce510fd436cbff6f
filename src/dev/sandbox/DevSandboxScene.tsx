import { CommonActions } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { featureFlagsSelector } from '~/core/featureFlags/featureFlagsReducer';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { N5MainNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { styling } from '~/ui/components/layout/styling';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { UICatalogSceneTypes } from '~/ui-catalog/UICatalogSceneTypes';
import { useClearStorageButton, useCopyButtons } from './useSandboxTools';

const { sceneId, elementIds } = functionalTestFixture[SceneType.DEV_SANDBOX];

const catalogIndex: typeof UICatalogSceneTypes.ROOT = 'UICatalog/Root';

const FeatureFlagList = () => (
  <>
    {Object.entries(useSelector(featureFlagsSelector.allFeatureFlags)).map(([name, value]) => (
      <View key={name} style={styles.flag}>
        <TextPlain text={name} fontSize={10} />
        <TextPlain text={String(value)} fontSize={10} />
      </View>
    ))}
  </>
);

/** The developers' tools inside the running app. */
const DevSandbox = () => {
  const { navigateOverlayRequest, navigationDispatch } = useAppNavigation();
  const { title, clearStorage } = useClearStorageButton();
  const { copyDataContext, copyFeatureFlags } = useCopyButtons();
  return (
    <SceneBackground color={colorScheme.mutedColors.mute1.bg.color} navHeaderTop testID={sceneId}>
      <ScrollView>
        <ListRowTouchIcon
          stretchBorder
          iconName="gears"
          title="Theme Explorer"
          testID={elementIds.colorExplorer}
          onPress={() => navigateOverlayRequest(SceneProcedures.devThemeExplorerScene())}
        />
        <ListRowTouchIcon
          stretchBorder
          iconName="infoCircle"
          title="UI Catalog"
          onPress={() =>
            navigationDispatch(
              CommonActions.navigate(N5MainNavigationRoutes.N5_MAIN_OVERLAY_NAVIGATION, {
                screen: catalogIndex,
              }),
            )
          }
        />
        <View style={styles.tools}>
          <Button title={title} onPress={clearStorage} />
          <Button title="Copy Data Context" onPress={copyDataContext} />
          <TextPlain text="FeatureFlags (store)" fontSize={10} fontWeight="black" />
          <Ruler />
          <FeatureFlagList />
          <Ruler />
          <ButtonShy
            title="Copy FeatureFlags as Base64 encoded string"
            type="action"
            onPress={copyFeatureFlags}
          />
          <Ruler />
        </View>
      </ScrollView>
    </SceneBackground>
  );
};

export const DevSandboxScene = sceneConnect(DevSandbox, { sceneType: SceneType.DEV_SANDBOX });

const styles = StyleSheet.create({
  tools: { gap: 12, paddingVertical: 20, paddingHorizontal: styling.listItem.paddingHorizontal },
  flag: { flexDirection: 'row', justifyContent: 'space-between' },
});
