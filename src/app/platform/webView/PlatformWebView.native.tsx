import { WebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export const PlatformWebView = ({
  onMessage,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  onLoadEnd,
  onError,
  onHttpError,
  ...props
}: WebViewProps) => (
  <WebView
    {...props}
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    onNavigationStateChange={({ url, loading }) => onNavigationStateChange?.({ url, loading })}
    onShouldStartLoadWithRequest={({ url }) => onShouldStartLoadWithRequest?.({ url }) ?? true}
    onLoadEnd={({ nativeEvent }) => onLoadEnd?.({ loading: nativeEvent.loading })}
    onError={({ nativeEvent: { code, description } }) => onError?.({ code, description })}
    onHttpError={({ nativeEvent: { statusCode, description } }) =>
      onHttpError?.({ statusCode, description })
    }
  />
);
