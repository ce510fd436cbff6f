import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';

const testIds = obtainFunctionalTestElements(SceneType.DOCUMENT);

export const ArchiveNavigationButton = () => {
  const { labels } = useLabelProvider<'documentArchiveButtonTitle'>(SceneType.DOCUMENT);
  const { navigateRequest } = useAppNavigation();
  return (
    <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.ARCHIVE}>
      <View style={styles.row}>
        <ButtonShy
          title={labels.documentArchiveButtonTitle}
          iconRight="chevronRight"
          testID={testIds.archiveButton}
          onPress={() => navigateRequest(SceneProcedures.documentArchiveScene())}
        />
      </View>
    </SitecoreFeatureEnabled>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 20, marginTop: 10 },
});
