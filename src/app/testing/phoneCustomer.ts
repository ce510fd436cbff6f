import { createElement } from 'react';
import { AppRegistry, AppState, Linking } from 'react-native';
import { readBuildEnvironment } from '~/platform/buildEnvironment/readBuildEnvironment';
import { phoneScreen } from './phoneScreen';

const { find, press, pressDigits, report, show, swipeRight, tell } = phoneScreen;

/** Tells the app of something that happens to the phone. */
const emit = ({ addEventListener }: { addEventListener: unknown }, event: unknown) => {
  for (const [, listener] of (addEventListener as jest.Mock).mock.calls) {
    listener(event);
  }
};

const changeAppState = (currentState: 'active' | 'background') =>
  tell(() => {
    Object.assign(AppState, { currentState });
    emit(AppState, currentState);
  });

/** Pages of others want to go there when the customer has logged in or signed. */
const endPage = (url: string) =>
  report(({ type }) => type === 'RNCWebView', 'onShouldStartLoadWithRequest', {
    url,
    isTopFrame: true,
    lockIdentifier: 1,
  });

const languages = { DK: 'da-DK', FO: 'fo-FO', NO: 'nb-NO', SE: 'sv-SE' };

/** What customers of the demo's bank do again and again, in the whole app. */
export const phoneCustomer = {
  /** For the first time on this phone. */
  async startApp(country: keyof typeof languages = 'DK') {
    // What still waits at the end of a test must not run without the app.
    jest.useFakeTimers({ advanceTimers: true, doNotFake: ['setImmediate'] });
    Object.assign(readBuildEnvironment(), {
      LOCALE: languages[country],
      INTERCEPTION_COUNTRY: country,
    });
    const register = jest.spyOn(AppRegistry, 'registerComponent');
    require('../index');
    const [, getApp] = register.mock.lastCall!;
    show(createElement(getApp()));
    await press('acceptTermsButton');
    await press('skipOnboardingButton');
  },
  async logIn() {
    await press('loginType-0');
    await endPage('https://pkce/?code=19b3');
    // Swedish banks offer no PIN.
    const isPinOrCustomer = /^(activateButton|companySelectorItem0)$/;
    const { props } = await find((view) => isPinOrCustomer.test(view.props.testID));
    if (props.testID === 'activateButton') {
      await press('activateButton');
      await pressDigits('12341234');
    }
    await press('companySelectorItem0');
    await press('closeOverlayButton');
  },
  /** Phones hand over the link before they say that the app is back. */
  async comeBackByLink(url: string, minutesAway: number) {
    await changeAppState('background');
    jest.setSystemTime(Date.now() + minutesAway * 60_000);
    await tell(() => emit(Linking, { url }));
    await changeAppState('active');
  },
  /** From the account that is shown to the first of the customer's others. */
  async transfer(amount: string) {
    await press('quickAccessButton');
    await pressDigits(amount);
    await press('Næste');
    await press('AccountTo-accountListTarnOption-0');
    await swipeRight('swipeToApproveHandle');
    await endPage('https://pkce/');
    await press('swipeToApproveSuccessButtonId');
  },
};
