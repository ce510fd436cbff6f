import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { isAndroid } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { WebView } from '~/ui/components/web-view/WebView';
import { createPostFormPage } from './createPostFormPage';
import type { WebviewContentConfig } from './WebviewContentConfig';

type Props = { address: string; setLoading: (isLoading: boolean) => void };

type AboveKeyboardProps = { keyboardVerticalOffset?: number; children: ReactNode };

/** iOS moves its web pages by itself. */
export const AboveKeyboard = ({ keyboardVerticalOffset, children }: AboveKeyboardProps) => (
  <KeyboardAvoidingView
    enabled={isAndroid()}
    behavior="height"
    keyboardVerticalOffset={keyboardVerticalOffset}
    style={styles.fill}
  >
    {children}
  </KeyboardAvoidingView>
);

const origins = ['http://*', 'https://*', 'blob:*'];

export const PlainWebContent = ({ address, setLoading }: Props) => {
  const { labels } = useLabelProvider<'blobErrorTitle' | 'blobErrorMessage'>(
    SceneType.WEBVIEW_CONTENT,
  );
  const dispatchError = useDispatchError();

  /** The app can't show files that a page makes for download. */
  const refuseFiles = ({ url }: { url: string }) => {
    if (!url.startsWith('blob')) {
      return true;
    }
    dispatchError(new Error('The page opened a file of its own'), {
      ...NO_ACTION_ERROR_CONFIG,
      modalTitle: labels.blobErrorTitle,
      modalMessage: labels.blobErrorMessage,
    });
    return false;
  };

  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={origins}
      onShouldStartLoadWithRequest={refuseFiles}
      onLoadEnd={({ loading }) => setLoading(loading)}
    />
  );
};

export const PostFormWebContent = ({
  address,
  setLoading,
  payload,
}: Props & Pick<WebviewContentConfig, 'payload'>) => (
  <WebView
    source={{ html: createPostFormPage(address, payload) }}
    onLoadEnd={({ loading }) => setLoading(loading)}
  />
);

type SimulatedProps = Props & { config: WebviewContentConfig };

/** Demo mode reaches nobody outside: a page of the app's own stands for the others. */
export const SimulatedWebContent = ({ address, setLoading, config }: SimulatedProps) => (
  <WebView
    source={{
      html: createSimulatorPage({
        title: 'Web Page Simulator',
        text: address,
        moveTo: config.returnUrl,
      }),
    }}
    onShouldStartLoadWithRequest={config.onShouldStartLoadWithRequest}
    onNavigationStateChange={config.onNavigationStateChange}
    onLoadEnd={({ loading }) => setLoading(loading)}
  />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
