import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { linking } from '~/platform/linking/linking';
import { isFromOrigins, isFromSource } from './isFromOrigins';
import type { WebViewProps } from './types';

const webPages = ['http://*', 'https://*'];

export const PlatformWebView = ({
  originWhitelist = webPages,
  onMessage,
  hearsAllPages = false,
  onNavigationStateChange,
  endAddress,
  onShouldStartLoadWithRequest,
  onLoadEnd,
  failure,
  onError,
  onHttpError,
  ...props
}: WebViewProps) => {
  // Phones that are short of memory end a page, mostly while the customer is in another app to log in or
  // sign. It would stay white.
  const [endings, setEndings] = useState(0);
  const beginAnew = () => setEndings(endings + 1);
  const mayLoad = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    if (endAddress && isTopFrame !== false && url.startsWith(endAddress)) {
      onNavigationStateChange?.({ url, loading: false });
      return false;
    }
    if (isFromOrigins(url, originWhitelist)) {
      return onShouldStartLoadWithRequest?.({ url }) ?? true;
    }
    // Other apps may take it, but no page can have the phone open scripts and files.
    linking.openUrl(url).catch(() => undefined);
    return false;
  };
  return (
    <WebView
      {...props}
      key={endings}
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      // The package would open whatever it keeps out of the view, unchecked.
      originWhitelist={['*']}
      onMessage={({ nativeEvent: { url, data } }) => {
        if (hearsAllPages || isFromSource(url, props.source)) {
          onMessage?.(data);
        }
      }}
      onNavigationStateChange={({ url, loading }) => onNavigationStateChange?.({ url, loading })}
      onShouldStartLoadWithRequest={mayLoad}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.({ loading: nativeEvent.loading })}
      renderError={() => failure}
      onError={({ nativeEvent: { code, description } }) => onError?.({ code, description })}
      onHttpError={({ nativeEvent: { statusCode, description } }) =>
        onHttpError?.({ statusCode, description })
      }
    />
  );
};
