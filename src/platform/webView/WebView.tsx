import { useEffect, useEffectEvent } from 'react';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { PlatformWebView } from './PlatformWebView';
import type { WebViewProps } from './types';

/** Shows an http or https page, or HTML that the app wrote itself. */
export const WebView = (props: WebViewProps) => {
  const { source, onError } = props;
  const isRefused = 'uri' in source && !isSafeExternalUrl(source.uri);
  const reportRefusal = useEffectEvent(() =>
    onError?.({ code: -1, description: 'Refused to open an unsafe address' }),
  );

  useEffect(() => {
    if (isRefused) {
      reportRefusal();
    }
  }, [isRefused]);

  return isRefused ? null : <PlatformWebView {...props} />;
};
