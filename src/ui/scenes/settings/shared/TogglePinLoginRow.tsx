import { useState } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { alert } from './alert';

type Props = {
  togglePinLoginText: string;
  enablePinAlertTitle: string;
  enablePinAlertMessageText: string;
  disablePinAlertTitle: string;
  disablePinAlertMessageText: string;
  pinAlertOkButtonText: string;
  pinAlertCancelButtonText: string;
  loginStrategyChoice?: LoginStrategyChoice | null;
  togglePinLogin: (isOn: boolean) => Promise<void>;
  /** The row of that switch follows. */
  reconciliationEnabled: boolean;
};

const DEACTIVATE_ACTIVITY_ID = 'DEACTIVATE_ACTIVITY_ID';

const { pinLoginSwitch } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

export const TogglePinLoginRow = ({
  togglePinLoginText,
  enablePinAlertTitle,
  enablePinAlertMessageText,
  disablePinAlertTitle,
  disablePinAlertMessageText,
  pinAlertOkButtonText,
  pinAlertCancelButtonText,
  loginStrategyChoice,
  togglePinLogin,
  reconciliationEnabled,
}: Props) => {
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const [isOn, setIsOn] = useState(
    loginStrategyChoice === LoginStrategyChoice.PIN ||
      loginStrategyChoice === LoginStrategyChoice.BIOMETRICS,
  );

  const switchOff = async () => {
    try {
      await alert(
        disablePinAlertTitle,
        disablePinAlertMessageText,
        pinAlertOkButtonText,
        pinAlertCancelButtonText,
      );
      void startGlobalActivity(DEACTIVATE_ACTIVITY_ID);
      await togglePinLogin(false);
    } catch {
      setIsOn(true);
    }
    void stopGlobalActivity(DEACTIVATE_ACTIVITY_ID);
  };

  const switchOn = async () => {
    try {
      await alert(
        enablePinAlertTitle,
        enablePinAlertMessageText,
        pinAlertOkButtonText,
        pinAlertCancelButtonText,
      );
    } catch {
      setIsOn(false);
      return;
    }
    // The first screen on which a PIN is chosen uncovers the app again.
    await startGlobalActivity(LOGIN_MAIN_ACTIVITY_ID, { delayAfterTransition: 1000 });
    await togglePinLogin(true);
  };

  const change = useSinglePress((value: boolean) => {
    setIsOn(value);
    return value ? switchOn() : switchOff();
  });

  return (
    <ListRowSwitch
      title={togglePinLoginText}
      value={isOn}
      onValueChange={change}
      stretchBorder={!reconciliationEnabled}
      testID={pinLoginSwitch}
    />
  );
};
