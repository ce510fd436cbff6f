import { StyleSheet } from 'react-native';
import { WebView } from '~/ui/components/web-view/WebView';
import { signTextHtmlTemplate } from './signerPages';

/** The text exactly as it is signed. */
export const SignTextViewer = ({ signText }: { signText: string }) => (
  <WebView source={{ html: signTextHtmlTemplate(signText) }} style={styles.page} />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
