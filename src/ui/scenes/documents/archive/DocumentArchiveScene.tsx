import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useListSignedDocuments } from '~/api/queries/documents/useListSignedDocuments';
import type { ListSignedDocumentsPayload, SignedDocumentListItem } from '~/api/types/documents';
import { SignedDocumentType } from '~/api/types/enums';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { List } from '~/ui/components/scroll/List';
import { useUnsupportedSwedishEinvoicePrompt } from '~/ui/scenes/outbox/shared/useShowEInvoice';
import { EmptyListPlaceholder } from '../internal/EmptyListPlaceholder';
import { DocumentType } from '../shared/DocumentConfig';
import { DocumentArchiveListItem } from './DocumentArchiveListItem';

const MONTHS_SHOWN = 24;

type Filter = ListSignedDocumentsPayload['filter'];

export type DocumentArchivePayload = { readonly filter?: Filter };

/** Everything but invoices, which have a list of their own. */
const createDefaultFilter = (): Filter => ({
  documentTypes: [
    SignedDocumentType.QUILL_MARK,
    SignedDocumentType.UNKNOWN,
    SignedDocumentType.E_ARCHIVE,
    SignedDocumentType.BS_DOCUMENT,
  ],
  startDate: toDateTimeString(dateUtc().subtract(MONTHS_SHOWN, 'month').valueOf()),
});

/** The newest first; those that don't say when they were made come last. */
export const sortDocuments = (documents: readonly SignedDocumentListItem[]) => {
  const getTime = ({ createdDate }: SignedDocumentListItem) => Date.parse(createdDate) || 0;
  return [...documents].sort((first, second) => getTime(second) - getTime(first));
};

const DocumentArchive = ({ route }: SceneProps<DocumentArchivePayload>) => {
  const filter = route.params.payload?.filter ?? createDefaultFilter();
  const { labels } = useLabelProvider<'noDocumentItemsTitle' | 'noDocumentItemsBody'>();
  const { navigateRequest } = useAppNavigation();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isLoading, error } = useListSignedDocuments({ agreements, filter });
  const isSupported = useUnsupportedSwedishEinvoicePrompt();

  const openDocument = ({ documentKey }: SignedDocumentListItem) => {
    if (isSupported(filter.documentTypes)) {
      navigateRequest(
        MutedSceneProcedures.documentViewerScene({
          documentConfig: { type: DocumentType.SIGNED, documentKey },
        }),
      );
    }
  };

  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data?.documents?.length ? (
          <List
            data={sortDocuments(data.documents)}
            keyExtractor={({ documentKey }) => documentKey}
            contentContainerStyle={styles.documents}
            renderItem={({ item }) => (
              <DocumentArchiveListItem document={item} onPress={() => openDocument(item)} />
            )}
          />
        ) : (
          data && (
            <EmptyListPlaceholder
              title={labels.noDocumentItemsTitle}
              body={labels.noDocumentItemsBody}
            />
          )
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The papers that the bank keeps for the customer. */
export const DocumentArchiveScene = sceneConnect(DocumentArchive, {
  sceneType: SceneType.DOCUMENT_ARCHIVE,
});

const styles = StyleSheet.create({
  // The last document scrolls clear of the button above the tabs.
  documents: { paddingTop: 10, paddingBottom: 90 },
});
