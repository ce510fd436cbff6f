import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useSaxoFssoCredentials } from '~/api/queries/investment/useSaxoFssoCredentials';
import { SignedDocumentFormat } from '~/api/types/enums';
import { MimeType } from '~/api/types/MimeType';
import { truncateText } from '~/base/helpers/truncateText';
import { SceneType } from '~/content/dataContext/SceneType';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NAVIGATE_BACK_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { WebView } from '~/ui/components/web-view/WebView';
import { DocumentType } from '~/ui/scenes/documents/shared/DocumentConfig';
import type { SaxoInvestmentWebViewPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { getHTML, parseFileData } from './handOver';

/** The platform's pages look for it before they send a file to the app. */
const announceFileSaving = `
  window.AndroidFileSave = function () {};
  window.AndroidFileSave.saveFile = function () {};
  true;
`;

const SaxoInvestmentWebView = ({ route }: SceneProps<SaxoInvestmentWebViewPayload>) => {
  const { url, userId, redirectUrl } = route.params.payload;
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const { navigateRequest } = useAppNavigation();
  const dispatchError = useDispatchError();
  // The token is posted to this address: a script there would run with the app's rights.
  const isSafe = isSafeExternalUrl(redirectUrl);
  const { data, error, isFetching } = useSaxoFssoCredentials(
    { url, user: userId },
    { enabled: isSafe, gcTime: 0 },
  );
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);

  const reportLoadError = ({ code, description }: { code: number; description: string }) =>
    dispatchError(
      new Error(`Error from Saxo WebView. ${code}: ${description}`),
      NAVIGATE_BACK_ERROR_CONFIG,
    );
  const reportUnsafeAddress = useEffectEvent(() =>
    reportLoadError({ code: -1, description: 'Refused to open an unsafe address' }),
  );
  useEffect(() => {
    if (!isSafe) {
      reportUnsafeAddress();
    }
  }, [isSafe]);

  const openFile = (text: string) => {
    try {
      const file = parseFileData(text);
      if (file) {
        const { data: content, fileName } = file;
        const document = {
          documentFormat: SignedDocumentFormat.BASE_64,
          documentBase64: { content, fileName, mimeType: MimeType.PDF },
        };
        navigateRequest(
          MutedSceneProcedures.documentViewerScene({
            documentConfig: { type: DocumentType.PDF, document },
            sceneTitle: truncateText(fileName, 25),
          }),
        );
      }
    } catch (parseError) {
      dispatchError(parseError, NO_ACTION_ERROR_CONFIG);
    }
  };
  const html = isBackEndMocked
    ? createSimulatorPage({ title: 'Saxo', text: redirectUrl })
    : data && getHTML(redirectUrl, data.access_token);
  return (
    <HubSpokeContainer>
      <LoadView loading={isFetching || !data}>
        {data && html && (
          <WebView
            source={{ html }}
            hearsAllPages
            injectedJavaScriptBeforeContentLoaded={announceFileSaving}
            onMessage={(text) => text && openFile(text)}
            onError={reportLoadError}
          />
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** The trading platform, in which the customer is already logged in. */
export const SaxoInvestmentWebViewScene = sceneConnect(SaxoInvestmentWebView, {
  sceneType: SceneType.SAXO_INVESTMENT_WEB_VIEW,
});
