import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { tarnAccountsQueryCategory } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import { paymentCardsQueryCategory } from '~/api/queries/cards/usePaymentCards';
import { signingCasesQueryCategory } from '~/api/queries/documents/useSigningCases';
import { useSigningLink } from '~/api/queries/documents/useSigningLink';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { DocumentPackage } from '~/api/types/documents';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { LoadView } from '~/ui/components/loading/LoadView';
import { WebView } from '~/ui/components/web-view/WebView';

/** Where the signing service sends the customer when they have signed. */
const SUCCESS_URL = 'https://create-signing-link-success/';
const CLOSING_DELAY = 200;

/** With the papers of an account or a card, the customer also gets these. */
const changedBySigning = [
  signingCasesQueryCategory,
  notificationsCountQueryCategory,
  tarnAccountsQueryCategory,
  paymentCardsQueryCategory,
];

export type DocumentSigningPayload = {
  readonly documentPackagesSelected: readonly DocumentPackage[];
};

type Props = DocumentSigningPayload & { onSigned: () => void };

export const DocumentSigningWebView = ({ documentPackagesSelected, onSigned }: Props) => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const {
    data: link,
    isLoading,
    error,
  } = useSigningLink({
    documentPackageIdList: documentPackagesSelected.map(
      ({ documentPackageId }) => documentPackageId,
    ),
    redirectUrl: SUCCESS_URL,
  });
  useErrorHandler(error, NO_ACTION_ERROR_CONFIG);

  const isSigned = useRef(false);
  const followPage = ({ url }: { url: string }) => {
    // Other addresses may name this one as where to go on.
    if (isSigned.current || !url.startsWith(SUCCESS_URL)) {
      return;
    }
    isSigned.current = true;
    for (const category of changedBySigning) {
      void queryClient.invalidateQueries({ queryKey: [category] });
    }
    setTimeout(onSigned, CLOSING_DELAY);
  };

  if (!link || !(isBackEndMocked || isSafeExternalUrl(link))) {
    return <LoadView loading={isLoading} />;
  }
  const title = documentPackagesSelected.map((documents) => documents.title).join(', ');
  return (
    <WebView
      source={
        isBackEndMocked
          ? { html: createSimulatorPage({ title, text: title, moveTo: SUCCESS_URL }) }
          : { uri: link }
      }
      endAddress={SUCCESS_URL}
      onNavigationStateChange={followPage}
      style={styles.view}
    />
  );
};

const styles = StyleSheet.create({ view: { flex: 1 } });
