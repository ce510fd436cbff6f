import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { usePensionsInfoSsoCredentials } from '~/api/queries/singleSignOn/usePensionsInfoSsoCredentials';
import { SsoSystem } from '~/api/types/singleSignOn';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { isHttpsUrl } from '~/platform/linking/isSafeExternalUrl';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { LoadView } from '~/ui/components/loading/LoadView';
import { WebView } from '~/ui/components/web-view/WebView';

const simulator = { html: createSimulatorPage({ title: 'PensionsInfo', text: 'PensionsInfo' }) };

/** PensionsInfo, in which the customer is already logged in. */
export const ThirdPartyWebViewPensionsInfo = () => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const { mutate: logIn, data, error } = usePensionsInfoSsoCredentials();
  const dispatchError = useDispatchError();
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);

  const reportLoadError = ({ code, description }: { code: number; description: string }) =>
    dispatchError(
      new Error(`Pensionsinfo WebView. ${code}: ${description}`),
      NAVIGATE_BACK_ERROR_CONFIG,
    );
  const checkAddress = useEffectEvent((uri: string) => {
    if (uri && !isBackEndMocked && !isHttpsUrl(uri)) {
      reportLoadError({ code: -1, description: 'Refused to open an unsafe address' });
    }
  });

  useEffect(() => {
    logIn(
      { system: SsoSystem.PENSIONSINFO, isApp: true },
      { onSuccess: ({ uri }) => checkAddress(uri) },
    );
  }, [logIn]);

  const source = isBackEndMocked ? simulator : isHttpsUrl(data?.uri) && { uri: data.uri };
  return (
    <LoadView loading={!data?.uri}>
      {data?.uri && source ? <WebView source={source} onError={reportLoadError} /> : null}
    </LoadView>
  );
};
