import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import { isAndroid } from '~/base/config/deviceInfo';
import { createLogger } from '~/base/createLogger';
import { ApiError, ApiErrorCode } from '~/base/errors/errors';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { linking } from '~/platform/linking/linking';
import { Spinner } from '~/ui/components/loading/Spinner';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { WebView } from '~/ui/components/web-view/WebView';
import type { AccessProviderError, OnAuthCodeReceived } from '../shared/accessProviderLogin';
import { readLoginRedirect } from './readLoginRedirect';
import { useAccessProviderWebViewSource } from './useAccessProviderWebViewSource';

const { accessProviderWebView } = obtainFunctionalTestElements(SceneType.LOGIN_ACCESS);

const logger = createLogger('AccessProviderView');

const BANK_ID_SCHEME = 'bankid://';

const openBankIdApp = async (url: string) => {
  try {
    await linking.openUrl(url);
  } catch (error) {
    logger.warn(error);
  }
};

/** Android's web view can't open other apps by itself. */
const androidSettings = {
  originWhitelist: ['https://*', 'http://*', 'bankid://*', 'about:*'],
  onShouldStartLoadWithRequest: ({ url }: { url: string }) => {
    const isForBankIdApp = url.startsWith(BANK_ID_SCHEME);
    if (isForBankIdApp) {
      void openBankIdApp(url);
    }
    return !isForBankIdApp;
  },
};

type Props = {
  accessProviderUrl: string;
  clientId: string;
  onAuthCodeReceived: OnAuthCodeReceived;
  onError: (error: AccessProviderError) => void;
};

/** The access provider's login page. */
export const AccessProviderView = ({ onAuthCodeReceived, onError, ...login }: Props) => {
  const { navigateGoBack } = useAppNavigation();
  const dispatchError = useDispatchError();
  const page = useAccessProviderWebViewSource(login);
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLoggedIn, setIsLoggedIn] = useState(false);
  // Phones report one address several times.
  const answered = useRef({ code: false, error: false });
  const hasFailed = useRef(false);

  if (!page || isLoggedIn) {
    return null;
  }

  const readAddress = ({ url }: { url: string }) => {
    const answer = readLoginRedirect(url);
    if (!answer || answered.current.code) {
      return;
    }
    if ('code' in answer) {
      answered.current.code = true;
      setIsLoggedIn(true);
      onAuthCodeReceived(answer.code, page.pkceBundle, DEFAULT_LOGIN_REDIRECT_URL);
      navigateGoBack();
    } else if (!answered.current.error) {
      answered.current.error = true;
      onError(answer.error);
    }
  };

  const reportFailure = ({ code }: { code: number }) => {
    if (!hasFailed.current) {
      hasFailed.current = true;
      const message = `The login page could not be loaded: ${code}`;
      dispatchError(new ApiError(message, ApiErrorCode.NO_RESPONSE), NAVIGATE_BACK_ERROR_CONFIG);
    }
  };

  return (
    <View style={styles.fill}>
      <WebView
        {...(isAndroid() && androidSettings)}
        source={page.source}
        endAddress={DEFAULT_LOGIN_REDIRECT_URL}
        onNavigationStateChange={readAddress}
        onError={reportFailure}
        onLoadEnd={() => setIsLoaded(!hasFailed.current)}
        testID={accessProviderWebView}
        style={styles.fill}
      />
      <FadeGroup show={!isLoaded} style={styles.cover}>
        <Spinner />
      </FadeGroup>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorScheme.staticColors.white.color,
  },
});
