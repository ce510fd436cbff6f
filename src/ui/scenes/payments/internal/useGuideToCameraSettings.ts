import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGuideToAppOSSettings } from '~/ui/components/dialog/useGuideToAppOSSettings';

type Label = `guideToSettingsDialog${'Title' | 'Message' | `${'Accept' | 'Cancel'}ButtonTitle`}`;

/** Shows a customer who has refused the camera where it can be allowed. */
export const useGuideToCameraSettings = () => {
  const { labels } = useLabelProvider<Label>(SceneType.GIRO_SCANNER);
  const dispatchError = useDispatchError();
  const guideToSettings = useGuideToAppOSSettings({
    title: labels.guideToSettingsDialogTitle,
    message: labels.guideToSettingsDialogMessage,
    acceptButtonTitle: labels.guideToSettingsDialogAcceptButtonTitle,
    cancelButtonTitle: labels.guideToSettingsDialogCancelButtonTitle,
  });
  return () => {
    guideToSettings().catch((error: unknown) => dispatchError(error, NO_ACTION_ERROR_CONFIG));
  };
};
