import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource =
  /** The headers go with the first request only. Browsers cannot send any. */
  { uri: string; headers?: Record<string, string> } | { html: string };

export type WebViewProps = {
  source: WebViewSource;
  /** Runs once each page has loaded. In a browser only in pages given as HTML. */
  injectedJavaScript?: string;
  /** Runs before the content of each page. In a browser only in pages given as HTML. */
  injectedJavaScriptBeforeContentLoaded?: string;
  /**
   * A text that the page sent with `ReactNativeWebView.postMessage`; pages of other origins, to which
   * the view was led, are heard only with `hearsAllPages`.
   */
  onMessage?: (text: string) => void;
  hearsAllPages?: boolean;
  /** In a browser: the first address, and the moves that simulator pages report. */
  onNavigationStateChange?: (state: { url: string; loading: boolean }) => void;
  /**
   * Where the page goes when the customer is done. Nobody serves this address: the move is reported to
   * `onNavigationStateChange`, and not made.
   */
  endAddress?: string;
  /** False keeps the view on its page. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Whole origins that may load, "*" for any text; http and https when absent. */
  originWhitelist?: string[];
  onLoadEnd?: (state: { loading: boolean }) => void;
  /** Over a page that can't be loaded. Browsers have a page of their own for that. */
  failure: ReactElement;
  onError?: (error: { code: number; description: string }) => void;
  onHttpError?: (error: { statusCode: number; description: string }) => void;
  cacheEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
