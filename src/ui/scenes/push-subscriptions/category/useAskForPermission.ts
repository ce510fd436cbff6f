import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { pushMessages } from '~/platform/pushMessages/pushMessages';
import { PushPermission } from '~/platform/pushMessages/types';
import { useGuideToAppOSSettings } from '~/ui/components/dialog/useGuideToAppOSSettings';

const { AUTHORIZED, PROVISIONAL, DENIED, NOT_DETERMINED } = PushPermission;

type LabelKey =
  | 'guideToSettingsDialogTitle'
  | 'guideToSettingsDialogMessage'
  | 'guideToSettingsDialogAcceptButtonTitle'
  | 'guideToSettingsDialogCancelButtonTitle';

/** Whether the phone shows messages. After a refusal only its settings can change that. */
export const useAskForPermission = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PUSH_NOTIFICATION_SUBSCRIPTION);
  const guideToSettings = useGuideToAppOSSettings({
    title: labels.guideToSettingsDialogTitle,
    message: labels.guideToSettingsDialogMessage,
    acceptButtonTitle: labels.guideToSettingsDialogAcceptButtonTitle,
    cancelButtonTitle: labels.guideToSettingsDialogCancelButtonTitle,
  });

  return async () => {
    const permission = await pushMessages.getPermission();
    if (permission === DENIED) {
      await guideToSettings();
      return false;
    }
    const answer =
      permission === NOT_DETERMINED ? await pushMessages.requestPermission() : permission;
    return answer === AUTHORIZED || answer === PROVISIONAL;
  };
};
