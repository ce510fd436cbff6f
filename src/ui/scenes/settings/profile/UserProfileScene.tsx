import { ScrollView } from 'react-native';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { useErrorHandler } from '~/app/errors/useErrorHandler';
import { SitecoreFeatureEnabled } from '~/app/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/app/featureFlags/SitecoreFeatureFlagName';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { MutedSceneProcedures } from '~/ui/navigation5/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/ui/navigation5/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';
import { useAppNavigation } from '~/ui/navigation5/useAppNavigation';
import { UserInformationList, type UserProfileLabels } from './UserInformationList';

const UserProfile = () => {
  const { labels } = useLabelProvider<UserProfileLabels & { listTermsTitle: string }>();
  const { navigateRequest } = useAppNavigation();
  const { data: userInformation, isLoading, error } = useUserInformation();
  useErrorHandler(error);

  const editUserInformation = () =>
    navigateRequest(
      MutedSceneProcedures.editUserInformationScene({
        currentEmailAddress: userInformation?.email,
        currentMobileNumber: userInformation?.mobileNumber,
      }),
    );
  return (
    <SceneBackground navHeaderTop navTabBottom testID={SceneType.USER_PROFILE}>
      <LoadView loading={isLoading}>
        <ScrollView>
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
