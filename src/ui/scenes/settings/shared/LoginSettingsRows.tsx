import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import type { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { ToggleBiometricLoginRow } from './ToggleBiometricLoginRow';
import { TogglePinLoginRow } from './TogglePinLoginRow';

type Labels =
  | 'togglePinLoginText'
  | 'toggleBiometricFaceLoginText'
  | 'toggleBiometricTouchLoginText'
  | 'enablePinAlertTitle'
  | 'enablePinAlertMessageText'
  | 'disablePinAlertTitle'
  | 'disablePinAlertMessageText'
  | 'pinAlertOkButtonText'
  | 'pinAlertCancelButtonText';

type Props = {
  biometricAuthenticationSupport: BiometricAuthenticationSupport;
  loginStrategyChoice?: LoginStrategyChoice | null;
  togglePinLogin: (isOn: boolean) => Promise<void>;
  toggleBiometricLogin: (isOn: boolean) => Promise<void>;
};

export const LoginSettingsRows = ({
  biometricAuthenticationSupport,
  loginStrategyChoice,
  togglePinLogin,
  toggleBiometricLogin,
}: Props) => {
  const { labels } = useLabelProvider<Labels>(SceneType.USER_SETTINGS);
  const reconciliationEnabled = useSitecoreFeatureFlag(SitecoreFeatureFlagName.RECONCILIATION);
  const isFace = biometricAuthenticationSupport === BiometricAuthenticationSupport.FACE;
  return (
    <>
      <TogglePinLoginRow
        togglePinLoginText={labels.togglePinLoginText}
        enablePinAlertTitle={labels.enablePinAlertTitle}
        enablePinAlertMessageText={labels.enablePinAlertMessageText}
        disablePinAlertTitle={labels.disablePinAlertTitle}
        disablePinAlertMessageText={labels.disablePinAlertMessageText}
        pinAlertOkButtonText={labels.pinAlertOkButtonText}
        pinAlertCancelButtonText={labels.pinAlertCancelButtonText}
        loginStrategyChoice={loginStrategyChoice}
        togglePinLogin={togglePinLogin}
        reconciliationEnabled={reconciliationEnabled}
      />
      <ToggleBiometricLoginRow
        toggleBiometricLoginText={
          isFace ? labels.toggleBiometricFaceLoginText : labels.toggleBiometricTouchLoginText
        }
        biometricAuthenticationSupport={biometricAuthenticationSupport}
        loginStrategyChoice={loginStrategyChoice}
        toggleBiometricLogin={toggleBiometricLogin}
        reconciliationEnabled={reconciliationEnabled}
      />
    </>
  );
};
