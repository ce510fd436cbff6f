import { StyleSheet, View } from 'react-native';
import type { InitSignResponse } from '~/api/types/signing';
import { urlSchemeUrl } from '~/base/config/urlSchemeUrl';
import { getRedirectUri } from '~/base/helpers/urls';
import { signInBrowser } from '../shared/signInBrowser';
import { ClosedPageError } from '../shared/signingErrors';
import { UNIVERSAL_LINK_REDIRECT_PATH } from '../shared/UNIVERSAL_LINK_REDIRECT_PATH';
import { useBusyOverlay } from '../shared/useBusyOverlay';
import type { SigningWayProps } from '../signing-scene/SigningWayProps';
import { useSignInitiation } from './useSignInitiation';

/** The national scheme's signing page in a browser over the app, which is covered meanwhile. */
export const NationalSchemeRedirectSigning = ({
  bundle,
  onBegin,
  onSuccess,
  onError,
}: SigningWayProps) => {
  useBusyOverlay('NationalSchemeRedirectSigning', true);

  const sign = async ({ signingUrl }: InitSignResponse) => {
    if (!(await signInBrowser(signingUrl))) {
      throw new ClosedPageError();
    }
  };

  useSignInitiation({
    bundle,
    urlScheme: getRedirectUri(UNIVERSAL_LINK_REDIRECT_PATH),
    signingRedirectUrl: urlSchemeUrl(),
    onAnswer: (answer) => {
      onBegin();
      sign(answer).then(onSuccess, onError);
    },
    onError,
  });

  return <View style={styles.fill} />;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
