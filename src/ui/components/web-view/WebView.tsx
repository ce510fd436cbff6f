/*
 * Sorts out unsafe addresses before a page is mounted, and tells the platform's view whether the
 * caller hears of failures itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { PlatformWebView } from '~/platform/webView/PlatformWebView';
import type { WebViewProps } from '~/platform/webView/types';
import { FailedPage } from './FailedPage';

/** Shows an http or https page, or HTML that the app wrote itself. */
export const WebView = (props: Omit<WebViewProps, 'failure'>) => {
  const { source, onError } = props;
  const isRefused = 'uri' in source && !isSafeExternalUrl(source.uri);
  // Reads the latest onError without being a dependency, so a new callback on a redraw doesn't
  // report the same refusal again.
  const reportRefusal = useEffectEvent(() =>
    onError?.({ code: -1, description: 'Refused to open an unsafe address' }),
  );

  useEffect(() => {
    if (isRefused) {
      reportRefusal();
    }
  }, [isRefused]);

  return isRefused ? null : (
    <PlatformWebView {...props} failure={<FailedPage isReported={Boolean(onError)} />} />
  );
};
