import { ScrollView, StyleSheet } from 'react-native';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { UserInformationList, type UserProfileLabels } from './UserInformationList';

const UserProfile = () => {
  const { labels } = useLabelProvider<UserProfileLabels & { listTermsTitle: string }>();
  const { navigateRequest } = useAppNavigation();
  const { data: userInformation, isLoading, error } = useUserInformation();
  useErrorHandler(error);

  const editUserInformation = () =>
    navigateRequest(MutedSceneProcedures.editUserInformationScene());
  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.USER_PROFILE}>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.content}>
          <UserInformationList
            userInformation={userInformation}
            labels={labels}
            onEditUserInformationPressHandler={editUserInformation}
          />
          <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.TERMS}>
            <ListRowStackNavigator
              title={labels.listTermsTitle}
              stretchBorder
              onPress={() => navigateRequest(SceneProcedures.listConsentsScene())}
            />
          </SitecoreFeatureEnabled>
        </ScrollView>
      </LoadView>
    </SceneBackground>
  );
};

export const UserProfileScene = sceneConnect(UserProfile, { sceneType: SceneType.USER_PROFILE });

const styles = StyleSheet.create({
  // The button over the tab bar must not cover the last row.
  content: { paddingBottom: 100 },
});
