import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { DEFAULT_LOGIN_REDIRECT_URL, LOGIN_RETURN_PATH } from '~/api/auth/AuthApi';
import { getRedirectUri } from '~/base/helpers/urls';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { createPkceBundle, type PkceBundle } from '~/platform/crypto/createPkceBundle';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import type { WebViewSource } from '~/platform/webView/types';
import { createAccessProviderUrl } from '../shared/createAccessProviderUrl';

type Login = { accessProviderUrl: string; clientId: string };

const SIMULATOR = 'Access Provider Simulator';

/** The mock back end takes any code. */
const createSimulator = () =>
  createSimulatorPage({
    title: SIMULATOR,
    text: SIMULATOR,
    moveTo: `https://pkce?code=${Date.now().toString(16)}`,
  });

/** The login page, and what its code is exchanged with; nothing until they are made. */
export const useAccessProviderWebViewSource = ({ accessProviderUrl, clientId }: Login) => {
  const isMocked = useSelector(demoModeSelector.isBackEndMocked);
  const [login, setLogin] = useState<{ source: WebViewSource; pkceBundle: PkceBundle }>();

  const createSource = useEffectEvent((pkceBundle: PkceBundle): WebViewSource => {
    if (isMocked) {
      return { html: createSimulator() };
    }
    const uri = createAccessProviderUrl({
      accessProviderUrl,
      clientId,
      pkceBundle,
      middlewareRedirectUri: DEFAULT_LOGIN_REDIRECT_URL,
      authAppRedirectUri: getRedirectUri(LOGIN_RETURN_PATH),
    });
    return { uri };
  });

  useEffect(() => {
    let isShown = true;
    void createPkceBundle().then((pkceBundle) => {
      if (isShown) {
        setLogin({ source: createSource(pkceBundle), pkceBundle });
      }
    });
    return () => {
      isShown = false;
    };
  }, []);

  return login;
};
