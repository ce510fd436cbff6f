import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { WebView } from '~/ui/components/web-view/WebView';
import { createPostFormPage } from '~/ui/views/web-content/createPostFormPage';
import type { WebDocument } from './documentContent';

const title = 'Web Document Viewer Simulator';
const notOpened = new Error('The document has no address that may be opened');

/** Demo mode reaches nobody outside: a page of the app's own stands for the others. */
const getSource = ({ url, payload }: WebDocument, isBackEndMocked: boolean) => {
  if (isBackEndMocked) {
    return { html: createSimulatorPage({ title, text: title }) };
  }
  if (!isSafeExternalUrl(url)) {
    return undefined;
  }
  return payload ? { html: createPostFormPage(url, [...payload]) } : { uri: url };
};

/** A document that an outside page shows. */
export const WebDocumentViewer = ({ page }: { page: WebDocument }) => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const source = getSource(page, isBackEndMocked);
  return source ? (
    <WebView source={source} cacheEnabled={false} style={styles.view} />
  ) : (
    <FailedSceneView error={notOpened} />
  );
};

const styles = StyleSheet.create({ view: { flex: 1 } });
