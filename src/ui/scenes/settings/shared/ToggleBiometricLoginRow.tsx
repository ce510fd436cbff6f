import { useState } from 'react';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';

type Props = {
  toggleBiometricLoginText: string;
  biometricAuthenticationSupport: BiometricAuthenticationSupport;
  loginStrategyChoice?: LoginStrategyChoice | null;
  toggleBiometricLogin: (isOn: boolean) => Promise<void>;
  /** The row of that switch follows. */
  reconciliationEnabled: boolean;
};

const { biometricLoginSwitch } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

/** Biometrics stand in for the PIN, so there has to be one. */
export const ToggleBiometricLoginRow = ({
  toggleBiometricLoginText,
  biometricAuthenticationSupport,
  loginStrategyChoice,
  toggleBiometricLogin,
  reconciliationEnabled,
}: Props) => {
  const [isOn, setIsOn] = useState(loginStrategyChoice === LoginStrategyChoice.BIOMETRICS);
  const isEnabled =
    loginStrategyChoice === LoginStrategyChoice.PIN ||
    loginStrategyChoice === LoginStrategyChoice.BIOMETRICS;

  const change = useSinglePress(async (value: boolean) => {
    setIsOn(value);
    try {
      await toggleBiometricLogin(value);
    } catch {
      setIsOn(!value);
    }
  });

  return biometricAuthenticationSupport === BiometricAuthenticationSupport.NONE ? null : (
    <ListRowSwitch
      title={toggleBiometricLoginText}
      value={isEnabled && isOn}
      onValueChange={change}
      disabled={!isEnabled}
      stretchBorder={!reconciliationEnabled}
      testID={biometricLoginSwitch}
    />
  );
};
