import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { linking } from '~/platform/linking/linking';
import { pushMessages } from '~/platform/pushMessages/pushMessages';
import { PushPermission } from '~/platform/pushMessages/types';
import { Dialog } from '~/ui/components/dialog/Dialog';

const { AUTHORIZED, PROVISIONAL, DENIED, NOT_DETERMINED } = PushPermission;

type LabelKey =
  | 'guideToSettingsDialogTitle'
  | 'guideToSettingsDialogMessage'
  | 'guideToSettingsDialogAcceptButtonTitle'
  | 'guideToSettingsDialogCancelButtonTitle';

/** Whether the phone shows messages. After a refusal only its settings can change that. */
export const useAskForPermission = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PUSH_NOTIFICATION_SUBSCRIPTION);

  const guideToSettings = async () => {
    const { payload } = await Dialog.showModal({
      title: labels.guideToSettingsDialogTitle,
      message: labels.guideToSettingsDialogMessage,
      buttons: [
        { id: 'cancel', title: labels.guideToSettingsDialogCancelButtonTitle },
        { id: 'accept', title: labels.guideToSettingsDialogAcceptButtonTitle, type: 'action' },
      ],
    });
    if (payload?.buttonId === 'accept') {
      await linking.openSettings();
    }
  };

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
