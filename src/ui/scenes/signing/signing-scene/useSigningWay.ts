import { useSelector } from 'react-redux';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { loginStateSelector } from '~/core/login/loginReducer';
import { BiometricSigning } from '../biometric/BiometricSigning';
import { NationalSchemeRedirectSigning } from '../national-scheme/NationalSchemeRedirectSigning';
import { NationalSchemeSigning } from '../national-scheme/NationalSchemeSigning';

export const useRedirectSigningFlow = () =>
  Boolean(useSelector(dataContextSelector.api).signing.redirectFlowEnabled);

export const useBiometricSigningEnabled = () => {
  const isOffered = useSitecoreFeatureFlag(SitecoreFeatureFlagName.BIOMETRIC_SIGNING);
  const loginStrategyChoice = useSelector(loginStateSelector.loginStrategyChoice);
  return isOffered && loginStrategyChoice === LoginStrategyChoice.BIOMETRICS;
};

export const useSigningWay = () => {
  const isBiometric = useBiometricSigningEnabled();
  const isRedirect = useRedirectSigningFlow();
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  if (isBiometric) {
    return BiometricSigning;
  }
  // The mock back end has no page for a browser, but the web view has a simulator.
  return isRedirect && !isBackEndMocked ? NationalSchemeRedirectSigning : NationalSchemeSigning;
};
