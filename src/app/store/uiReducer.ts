import { combineReducers } from 'redux';
import { companySelectorReducer } from '~/app/accountHolders/companySelectorReducer';
import { notificationCenterReducer } from '~/app/appStatus/notificationCenterReducer';
import { globalActivityReducer } from '~/app/globalActivity/globalActivityReducer';
import { killSwitchReducer } from '~/app/killSwitch/killSwitchReducer';
import { loginReducer } from '~/app/login/loginReducer';
import { screenBlockerActiveReducer } from '~/app/screenBlocker/screenBlockerActiveReducer';
import { onboardingReducer } from '~/app/startup/onboardingReducer';
import { localeReducer } from '~/content/locale/localeReducer';
import { environmentSwitcherReducer } from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { demoModeReducer } from '~/dev/interception/demoModeReducer';
import { dialogReducer } from '~/ui/components/dialog/dialogReducer';
import { appNavigationReducer } from '~/ui/navigation5/appNavigationReducer';
import { tinkSignupReducer } from '~/ui/scenes/aggregated-accounts/shared/tinkSignupReducer';
import { marketingOverlayReducer } from '~/ui/scenes/home/shared/marketingOverlayReducer';
import { quickAccessOverlayReducer } from '~/ui/scenes/home/shared/quickAccessOverlayReducer';
import { actionCenterPaymentItemsReducer } from '~/ui/scenes/outbox/shared/actionCenterPaymentItemsReducer';
import { transactionDescriptorReducer } from '~/ui/scenes/transactions/shared/transactionDescriptorReducer';
import { uiLoadingReducer } from './loadingReducer';
import { readyReducer } from './readyReducer';
import { renderCycleReducer } from './renderCycleReducer';

export const actionCenterReducer = combineReducers({
  paymentItems: actionCenterPaymentItemsReducer,
});

export const domainReducer = combineReducers({
  onboarding: onboardingReducer,
  transactions: transactionDescriptorReducer,
  notificationCenter: notificationCenterReducer,
  companySelector: companySelectorReducer,
  login: loginReducer,
  locale: localeReducer,
  tinkSignup: tinkSignupReducer,
  actionCenter: actionCenterReducer,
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
