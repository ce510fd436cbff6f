import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  isTinkThirdPartyAppAuthenticationPayloadDesktop,
  isTinkThirdPartyAppAuthenticationPayloadMobile,
  parseSupplementalInformation,
} from '~/api/guards/tinkGuards';
import type { TinkCredential, TinkThirdPartyAppAuthenticationPayload } from '~/api/types/tink';
import { isAndroid, isIos } from '~/base/config/deviceInfo';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { linking } from '~/platform/linking/linking';
import { WebView } from '~/ui/components/web-view/WebView';
import { TinkStatusSpinner } from './TinkStatusSpinner';

/** Browsers can't hand over to an app. */
const getAppAddress = (payload: TinkThirdPartyAppAuthenticationPayload) => {
  if (!isTinkThirdPartyAppAuthenticationPayloadMobile(payload)) {
    return undefined;
  }
  if (isAndroid()) {
    return payload.android.packageName;
  }
  return isIos() ? payload.ios.scheme : undefined;
};

/** The customer logs in at the other bank itself, in its app or on its page. */
export const TinkStatusAwaitingThirdPartyAuthentication = ({
  credential,
}: {
  credential: TinkCredential;
}) => {
  const payload = parseSupplementalInformation(credential.supplementalInformation);
  const appAddress = getAppAddress(payload);
  useEffect(() => {
    if (appAddress) {
      // Without the app, or with an unsafe address, the customer sees the next state, or leaves.
      linking.openUrl(appAddress).catch(() => undefined);
    }
  }, [appAddress]);

  const uri = isTinkThirdPartyAppAuthenticationPayloadDesktop(payload) && payload.desktop.url;
  return uri && isSafeExternalUrl(uri) ? (
    <View style={styles.fill}>
      <WebView source={{ uri }} style={styles.fill} />
    </View>
  ) : (
    <TinkStatusSpinner />
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
