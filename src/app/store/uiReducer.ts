import { combineReducers } from 'redux';
import { localeReducer } from '~/content/locale/localeReducer';
import { companySelectorReducer } from '~/core/accountHolders/companySelectorReducer';
import { killSwitchReducer } from '~/core/appStatus/killSwitchReducer';
import { notificationCenterReducer } from '~/core/appStatus/notificationCenterReducer';
import { quickAccessOverlayReducer } from '~/core/appStatus/quickAccessOverlayReducer';
import { demoModeReducer } from '~/core/demoMode/demoModeReducer';
import { globalActivityReducer } from '~/core/globalActivity/globalActivityReducer';
import { loginReducer } from '~/core/login/loginReducer';
import { appNavigationReducer } from '~/core/navigation/appNavigationReducer';
import { screenBlockerActiveReducer } from '~/core/screenBlocker/screenBlockerActiveReducer';
import { environmentSwitcherReducer } from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { dialogReducer } from '~/ui/components/dialog/dialogReducer';
import { tinkSignupReducer } from '~/ui/scenes/aggregated-accounts/shared/tinkSignupReducer';
import { onboardingReducer } from '~/ui/scenes/first-visit/shared/onboardingReducer';
import { marketingOverlayReducer } from '~/ui/scenes/home/shared/marketingOverlayReducer';
import { transactionDescriptorReducer } from '~/ui/scenes/transactions/shared/transactionDescriptorReducer';
import { uiLoadingReducer } from './loadingReducer';
import { readyReducer } from './readyReducer';
import { renderCycleReducer } from './renderCycleReducer';

export const domainReducer = combineReducers({
  onboarding: onboardingReducer,
  transactions: transactionDescriptorReducer,
  notificationCenter: notificationCenterReducer,
  companySelector: companySelectorReducer,
  login: loginReducer,
  locale: localeReducer,
  tinkSignup: tinkSignupReducer,
  marketingOverlay: marketingOverlayReducer,
});

export const uiReducer = combineReducers({
  ready: readyReducer,
  loading: uiLoadingReducer,
  quickAccessOverlay: quickAccessOverlayReducer,
  domain: domainReducer,
  killSwitch: killSwitchReducer,
  dialog: dialogReducer,
  environmentSwitcher: environmentSwitcherReducer,
  renderCycle: renderCycleReducer,
  globalActivity: globalActivityReducer,
  appNavigation: appNavigationReducer,
  screenBlockerActive: screenBlockerActiveReducer,
  demoMode: demoModeReducer,
});
