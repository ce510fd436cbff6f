import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getFormattedPhoneNumberFromUserInformation } from '~/api/queries/users/getFormattedPhoneNumberFromUserInformation';
import { useConfirmUserInformation } from '~/api/queries/users/useConfirmUserInformation';
import { useUserInformation } from '~/api/queries/users/useUserInformation';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Button } from '~/ui/components/buttons/Button';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { DescriptionItem } from '~/ui/components/description/DescriptionItem';
import { Icon480 } from '~/ui/components/icons/Icon480';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { ConfirmUserInformationFlowActions } from './shared/ConfirmUserInformationFlowActions';

const useConfirmUserInformationScene = () => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const { navigateRequest } = useAppNavigation();
  const { formatPhoneNumber } = useIntl();
  const { data: user, isLoading, error } = useUserInformation();
  const { mutateAsync: confirmUserInformation } = useConfirmUserInformation();
  const [isConfirming, setIsConfirming] = useState(false);
  useErrorHandler(error);

  const complete = () => {
    dispatch(ConfirmUserInformationFlowActions.complete());
  };

  const confirm = async () => {
    setIsConfirming(true);
    try {
      await confirmUserInformation();
      complete();
    } catch (failure) {
      setIsConfirming(false);
      dispatchError(failure, NO_ACTION_ERROR_CONFIG);
    }
  };

  const correct = () =>
    navigateRequest(MutedSceneProcedures.editUserInformationScene({ onComplete: complete }));

  return {
    mobileNumber: getFormattedPhoneNumberFromUserInformation(formatPhoneNumber, user),
    email: user?.email,
    isBusy: isLoading || isConfirming,
    confirm,
    correct,
    complete,
  };
};

const ConfirmUserInformation = () => {
  const { labels } = useLabelProvider<
    'headerTitle' | 'noButtonLabel' | 'yesButtonLabel' | 'skipButtonLabel'
  >();
  const { labels: profileLabels } = useLabelProvider<
    'userMobileNumberHeadline' | 'userEmailHeadline'
  >(SceneType.USER_PROFILE);
  const { mobileNumber, email, isBusy, confirm, correct, complete } =
    useConfirmUserInformationScene();

  return (
    <SceneBackground navHeaderTop headerBorder={false} containerStyle={styles.scene}>
      <ScrollView>
        <View style={styles.icon}>
          <Icon480 name="contact" />
        </View>
        <TextBrand fontSizeName="cat" text={labels.headerTitle} center style={styles.title} />
        <DescriptionItem
          termText={profileLabels.userMobileNumberHeadline}
          detailText={mobileNumber}
        />
        <DescriptionItem termText={profileLabels.userEmailHeadline} detailText={email} />
      </ScrollView>
      <View style={styles.answers}>
        <LoadView loading={isBusy} keepChildStaged>
          <View style={styles.buttons}>
            <Button title={labels.noButtonLabel} style={styles.button} onPress={correct} />
            <Button
              type="submit"
              title={labels.yesButtonLabel}
              style={styles.button}
              onPress={confirm}
            />
          </View>
          <ButtonShy type="action" title={labels.skipButtonLabel} onPress={complete} />
        </LoadView>
      </View>
    </SceneBackground>
  );
};

export const ConfirmUserInformationScene = sceneConnect(ConfirmUserInformation, {
  sceneType: SceneType.CONFIRM_USER_INFORMATION,
});

const styles = StyleSheet.create({
  scene: { paddingHorizontal: 30, paddingBottom: 20 },
  icon: { alignItems: 'center', marginTop: 10 },
  title: { marginVertical: 24 },
  answers: { height: 126, paddingTop: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  button: { flex: 1 },
});
