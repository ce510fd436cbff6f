import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DEFAULT_LOGIN_REDIRECT_URL } from '~/api/auth/AuthApi';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { LoadView } from '~/ui/components/loading/LoadView';
import { WebView } from '~/ui/components/web-view/WebView';
import type { SigningWayProps } from '../signing-scene/SigningWayProps';
import { useSignInitiation } from './useSignInitiation';
import { useWebViewSource } from './useWebViewSource';

/** The national scheme's signing page inside the app. */
export const NationalSchemeSigning = ({ bundle, onBegin, onSuccess, onError }: SigningWayProps) => {
  const hasSucceeded = useRef(false);
  const answer = useSignInitiation({
    bundle,
    urlScheme: urlSchemeUrl(),
    signingRedirectUrl: DEFAULT_LOGIN_REDIRECT_URL,
    onAnswer: onBegin,
    onError,
  });
  const source = useWebViewSource(answer);

  const readAddress = ({ url }: { url: string }) => {
    // Only the page's own address counts: others may name the redirect in their parameters.
    if (url.startsWith(DEFAULT_LOGIN_REDIRECT_URL) && !hasSucceeded.current) {
      hasSucceeded.current = true;
      onSuccess();
    }
  };

  return (
    <LoadView loading={!answer}>
      {source && (
        <WebView
          source={source}
          endAddress={DEFAULT_LOGIN_REDIRECT_URL}
          onNavigationStateChange={readAddress}
          style={styles.page}
        />
      )}
    </LoadView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
