import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { tarnAccountsQueryCategory } from '~/api/queries/accounts/tarnAccountsQueryKeys';
import { paymentCardsQueryCategory } from '~/api/queries/cards/usePaymentCards';
import { signingCasesQueryCategory } from '~/api/queries/documents/useSigningCases';
import { useSigningLink } from '~/api/queries/documents/useSigningLink';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import { type DocumentPackage, DocumentPackageStatus } from '~/api/types/documents';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { screenReader } from '~/platform/screenReader/screenReader';
import { createSimulatorPage } from '~/platform/webView/createSimulatorPage';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { WebView } from '~/ui/components/web-view/WebView';
import { getPackageId } from '../signing-cases/useUnsignedDocuments';

const getTitles = (papers: readonly DocumentPackage[]) =>
  papers.map(({ title }) => title).join(', ');

/** Where the signing service sends the customer when they have signed. */
const SUCCESS_URL = 'https://create-signing-link-success/';
const CLOSING_DELAY = 200;

/** With the papers of an account or a card, the customer also gets these. */
const changedBySigning = [
  notificationsCountQueryCategory,
  tarnAccountsQueryCategory,
  paymentCardsQueryCategory,
];

export type DocumentSigningPayload = {
  readonly documentPackagesSelected: readonly DocumentPackage[];
  readonly successCallback?: () => void;
};

/** The papers just leave the list: who doesn't see that hears it, once the bank has said so. */
const tellSigned = async (papers: readonly DocumentPackage[], outcome: string) => {
  const queryKey = [signingCasesQueryCategory];
  await queryClient.invalidateQueries({ queryKey });
  const waiting = queryClient.getQueryData<readonly DocumentPackage[]>(queryKey);
  const signed = papers.filter(
    (paper) => waiting && !waiting.some((other) => getPackageId(other) === getPackageId(paper)),
  );
  if (signed.length > 0) {
    screenReader.announce(`${getTitles(signed)}: ${outcome}`);
  }
};

type Props = DocumentSigningPayload & { onSigned: () => void };

export const DocumentSigningWebView = ({
  documentPackagesSelected,
  successCallback,
  onSigned,
}: Props) => {
  const isOpen = useIsSceneOpen();
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  const { labels } = useLabelProvider<{ documentStatusTypes?: readonly LabelMapping[] }>(
    SceneType.DOCUMENT,
  );
  const {
    data: link,
    isLoading,
    error,
  } = useSigningLink({
    documentPackageIdList: documentPackagesSelected.map(getPackageId),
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
    void tellSigned(
      documentPackagesSelected,
      getLabelMapping(labels.documentStatusTypes, DocumentPackageStatus.SIGNED_COMPLETE),
    );
    successCallback?.();
    setTimeout(() => {
      if (isOpen()) {
        onSigned();
      }
    }, CLOSING_DELAY);
  };

  if (!link) {
    return <LoadView loading={isLoading}>{error && <FailedSceneView error={error} />}</LoadView>;
  }
  const title = getTitles(documentPackagesSelected);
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
