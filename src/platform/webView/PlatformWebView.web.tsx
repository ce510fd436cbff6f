import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFrameReport, toFrameAddress } from './framePage';
import { isFromSource } from './isFromOrigins';
import type { WebViewProps } from './types';

const frameStyle = { border: 0, width: '100%', height: '100%' };

const getAddress = ({
  source,
  injectedJavaScript,
  injectedJavaScriptBeforeContentLoaded,
}: WebViewProps) =>
  'uri' in source
    ? source.uri
    : toFrameAddress(source.html, {
        appOrigin: window.location.origin,
        before: injectedJavaScriptBeforeContentLoaded,
        after: injectedJavaScript,
      });

export const PlatformWebView = (props: WebViewProps) => {
  const { source, style, testID, injectedJavaScript } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [isAllowed] = useState(
    () => !('uri' in source) || (props.onShouldStartLoadWithRequest?.({ url: source.uri }) ?? true),
  );
  const needsForeignScript = 'uri' in source && Boolean(injectedJavaScript);

  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source !== frame.current?.contentWindow) {
      return;
    }
    if (!props.hearsAllPages && !isFromSource(event.origin, source)) {
      return;
    }
    if (typeof event.data === 'string') {
      props.onMessage?.(event.data);
    }
    if (!isFrameReport(event.data)) {
      return;
    }
    const { webView, data } = event.data;
    if (webView === 'message') {
      props.onMessage?.(data);
    } else if (URL.canParse(data)) {
      const url = new URL(data).href;
      if (props.onShouldStartLoadWithRequest?.({ url }) === false) {
        return;
      }
      props.onNavigationStateChange?.({ url, loading: true });
    }
  });
  const reportMissingScript = useEffectEvent(() =>
    props.onError?.({ code: -1, description: 'A browser runs no scripts in pages of others' }),
  );

  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useEffect(() => {
    if (needsForeignScript) {
      reportMissingScript();
    }
  }, [needsForeignScript]);

  const finishLoad = () => {
    props.onNavigationStateChange?.({
      url: 'uri' in source ? source.uri : 'about:blank',
      loading: false,
    });
    props.onLoadEnd?.({ loading: false });
  };

  return (
    <View style={[styles.container, style]} testID={testID}>
      {isAllowed && !needsForeignScript && (
        <iframe
          ref={frame}
          title="Web page"
          src={getAddress(props)}
          style={frameStyle}
          onLoad={finishLoad}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
